import {ButtonV2} from '@/components/buttons/ButtonV2';
import TreasureStampButton from '@/components/buttons/TreasureStampButton';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

import {HeaderButton} from './HeaderButton';
import type {ActionProps} from './props';
import type {HeaderLook} from './useHeaderLook';

/** What the page offers at the end of its title row. */
export function HeaderActions({look, ...props}: ActionProps & {look: HeaderLook}) {
  const text = useText();
  const go = useGo();
  const gate = useSignInGate();
  const isSignedIn = useAppSelector(state => state.auth.isLogin);

  const buttons = [
    {icon: 'information-line', label: text('information', 'Information'), run: props.onInfoPressed},
    {
      icon: 'customer-service-line',
      label: text('help', 'Help'),
      run: props.isHelpEnabled ? props.onHelpPressed : undefined,
    },
    {icon: 'add-line', label: text('add', 'Add'), run: props.onAddPressed},
    {
      icon: 'list-check',
      label: text('shopping_list', 'Shopping list'),
      run: props.onShoppingListPressed,
    },
    {
      icon: 'heart-line',
      label: text('favourites', 'Favourites'),
      run: props.fav_icon_needed ? () => gate() && go('Private', 'Favourites') : undefined,
    },
    {
      icon: 'menu-line',
      label: text('menu', 'Menu'),
      run: props.isMenuEnabled ? () => go('Bottom', 'Account') : undefined,
    },
  ];
  return (
    <>
      {buttons.map(
        ({icon, label, run}) =>
          run && (
            <HeaderButton key={icon} look={look} iconName={icon} label={label} onPress={run} />
          ),
      )}
      {props.showTreasureStampIcon && (
        <TreasureStampButton
          onPress={() => gate() && go('Common', 'TreasureStamps', {entry_point: 'header_icon'})}
        />
      )}
      {props.isLoginEnabled && !isSignedIn && (
        <ButtonV2 variant="secondary" size="xs" onPress={() => gate()}>
          {text('LOGIN', 'Login')}
        </ButtonV2>
      )}
      {props.isEditEnabled && (
        <ButtonV2
          variant={props.showEditTrash ? 'error' : 'secondary'}
          size="xs"
          icon={props.editIcon ?? (props.showEditTrash ? 'delete-bin-line' : undefined)}
          disabled={props.editDisabled}
          onPress={props.onEditPressed}>
          {props.editText ?? text('edit', 'Edit')}
        </ButtonV2>
      )}
    </>
  );
}
