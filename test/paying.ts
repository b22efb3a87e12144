// What a customer does on the bank's page and in the card sheet.
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {devBackend} from '@dev-backend/app';

import {press} from './press';

export type PageView = {
  source: {uri: string};
  onShouldStartLoadWithRequest: (request: {url: string}) => boolean;
  onNavigationStateChange: (state: {url: string}) => void;
  onMessage: (event: {nativeEvent: {url: string; data: string}}) => void;
};

/** Presses a button of the bank's page, and gives where that has led. */
export async function onBankPage(outcome: string) {
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  const url = view.source.uri.replace(/(\d+)$/, 'response.php?payment=$1');
  const body = new URLSearchParams({outcome}).toString();
  const headers = {'Content-Type': 'application/x-www-form-urlencoded'};
  const page = await (await devBackend.request(url, {method: 'POST', body, headers})).text();
  const link = /kelvadi:[^"]+/.exec(page)![0];
  const follow = () => act(async () => void view.onShouldStartLoadWithRequest({url: link}));
  /** As Android does it, which names the sender's origin alone. */
  const post = (from = url) =>
    act(async () => {
      view.onNavigationStateChange({url: from});
      view.onMessage({nativeEvent: {url: new URL(from).origin, data: '1'}});
    });
  return {follow, post, first: view.source.uri};
}

export async function typeCard(number: string) {
  fireEvent.changeText(await screen.findByLabelText('Enter card number'), number);
  fireEvent.changeText(screen.getByLabelText('CVV'), '737');
}

export async function pickExpiry() {
  await press('Expiry Date');
  await press('07', 'radio');
  await press('2041', 'radio');
  await press('Confirm');
}
