/*
 * Renders a sample navigation bar for a chosen variant, and tells which of its sections can be
 * switched off. A section table per variant drives the checkboxes, and the switch in
 * `renderNavBar` reads the same ticks to pass or withhold props. The two have to agree: a section
 * listed for a variant needs a prop that reads it in that variant's case.
 */
import {ButtonIconSecondary} from '../../components/button/ButtonIconSecondary';
import {ButtonSecondary} from '../../components/button/ButtonSecondary';
import {NavBarAddress} from '../../components/nav-bar/NavBarAddress';
import {NavBarDefault} from '../../components/nav-bar/NavBarDefault';
import {NavBarMinimal} from '../../components/nav-bar/NavBarMinimal';
import {NavBarRoot} from '../../components/nav-bar/NavBarRoot';
import {NavBarSearch} from '../../components/nav-bar/NavBarSearch';
import {NavBarToolbar} from '../../components/nav-bar/NavBarToolbar';
import {Cross} from '../../icons/Cross';
import {Search} from '../../icons/Search';
import {Star} from '../../icons/Star';
import {barActions} from './barActions';

export const NAV_BARS = [
  {label: 'Minimal', value: 'minimal'},
  {label: 'Search', value: 'search'},
  {label: 'Root', value: 'root'},
  {label: 'Default', value: 'default'},
  {label: 'Address', value: 'address'},
  {label: 'Toolbar', value: 'toolbar'},
] as const;

export type NavBarVariant = (typeof NAV_BARS)[number]['value'];

/**
 * The source of the Section type as well as the labels, so a key added here also becomes required
 * in Sections.
 */
const SECTION_LABELS = {
  back: 'Back',
  button: 'TextButton',
  close: 'Close',
  caption: 'Caption',
  trail: 'Trail',
  chevron: 'Chevron',
  actions: 'Actions',
};

export type Section = keyof typeof SECTION_LABELS;
export type Sections = Record<Section, boolean>;

/**
 * The order is that of the checkboxes. 'root' has no back entry, and its case below passes no back
 * handler.
 */
const SECTIONS: Record<NavBarVariant, readonly Section[]> = {
  minimal: ['back', 'button', 'close'],
  search: ['back'],
  root: ['actions'],
  default: ['back', 'caption', 'trail'],
  address: ['back', 'chevron', 'trail'],
  toolbar: ['back', 'actions'],
};

/** The pieces of a bar that can be left out. */
export function sectionOptions(variant: NavBarVariant) {
  // For 'search' this gives one option, `{label: 'Back', value: 'back'}`.
  return SECTIONS[variant].map(value => ({label: SECTION_LABELS[value], value}));
}

/**
 * Stands in where a handler is wanted but has nothing to do. As the default for `onClose` it keeps
 * `onBack` a function, so a ticked back section differs from an unticked one even on a static
 * sample.
 */
const nothing = () => {};

/** A sample of a bar. `onClose` makes its back and close buttons work. */
export function renderNavBar(
  variant: NavBarVariant,
  arabic: boolean,
  query: string,
  setQuery: (query: string) => void,
  cfg: Sections,
  onClose: () => void = nothing,
) {
  const {search, favourite, deals, close} = barActions(arabic);
  // The back tick decides between a handler and undefined. Worked out once, as all the variants
  // but 'root' use it.
  const onBack = cfg.back ? onClose : undefined;

  switch (variant) {
    // The text is controlled by the caller; clearing sets it to the empty string through the same
    // setter.
    case 'search':
      return (
        <NavBarSearch
          value={query}
          onChangeText={setQuery}
          onClear={() => setQuery('')}
          onBack={onBack}
        />
      );
    case 'root':
      return (
        <NavBarRoot
          title={arabic ? 'موفارو' : 'Movaro'}
          actions={cfg.actions ? [search, deals, favourite] : undefined}
        />
      );
    // The trail icon and its handler hang on the same tick, so they come and go together. The
    // label is passed regardless and is borrowed from the favourite action, which uses the same
    // star icon.
    case 'default':
      return (
        <NavBarDefault
          title={arabic ? 'تفاصيل الطلب' : 'Order details'}
          caption={cfg.caption ? (arabic ? '٣ عناصر' : '3 items') : undefined}
          onBack={onBack}
          trailIcon={cfg.trail ? <Star /> : undefined}
          onTrailPress={cfg.trail ? nothing : undefined}
          trailAccessibilityLabel={favourite.accessibilityLabel}
        />
      );
    // The label comes from the search action to match the search icon. The chevron goes through as
    // a plain boolean, and the title has a press handler whether or not it is ticked.
    case 'address':
      return (
        <NavBarAddress
          title={arabic ? 'المنزل' : 'Home'}
          onTitlePress={nothing}
          chevron={cfg.chevron}
          onBack={onBack}
          trailIcon={cfg.trail ? <Search /> : undefined}
          onTrailPress={cfg.trail ? nothing : undefined}
          trailAccessibilityLabel={search.accessibilityLabel}
        />
      );
    case 'toolbar':
      return (
        <NavBarToolbar
          onBack={onBack}
          actions={cfg.actions ? [search, favourite, close] : undefined}
        />
      );
    // The outer test gives false when both the button and the close section are off, so the bar
    // gets no trailing content instead of an empty fragment. The close button calls `onClose`
    // itself and not `onBack`, so it works even with the back section unticked.
    case 'minimal':
      return (
        <NavBarMinimal
          onBack={onBack}
          trailing={
            (cfg.button || cfg.close) && (
              <>
                {cfg.button && (
                  <ButtonSecondary size="md" label={arabic ? 'زر' : 'Button'} arabic={arabic} />
                )}
                {cfg.close && (
                  <ButtonIconSecondary
                    size="md"
                    icon={<Cross />}
                    accessibilityLabel={close.accessibilityLabel}
                    onPress={onClose}
                  />
                )}
              </>
            )
          }
        />
      );
  }
}
