import type {WalletOpening} from '@/navigation/verticalParams';

export function getWalletOpenSource(params: WalletOpening = {}): string {
  const named = params.source?.trim() || params.wallet_open_source?.trim();
  if (named) {
    return named.toLowerCase();
  }
  if (params.from_push || params.fromPush) {
    return 'push';
  }
  return params.from_deeplink || params.is_from_deep_link ? 'deeplink' : 'other';
}
