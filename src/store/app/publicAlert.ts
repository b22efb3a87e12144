/** What screens pass to open the public alert. */
export type PublicAlertPayload = {
  show?: boolean;
  title?: string;
  popup_text?: string;
  discription?: string;
  image?: string;
  primary?: string;
  secondary?: string;
  bottom_spacing?: boolean;
  needs_back?: boolean;
  publicAlertPrimaryAction?: () => void;
  publicAlertSecondaryAction?: () => void;
  alert_type?: number;
  cancellable?: boolean;
  popup_style?: PopupStyle;
};

type PopupStyle = {
  btn_bg_color: string;
  btn_border_color: string;
  btn_text_color: string;
  popup_bg_color: string;
  popup_text_color: string;
};

const defaultStyle: PopupStyle = {
  btn_bg_color: 'white',
  btn_border_color: 'transparent',
  btn_text_color: 'black',
  popup_bg_color: 'white',
  popup_text_color: 'black',
};

/** The alert as the pop-up draws it. `needs_back` stays set for all later alerts. */
export const buildPublicAlert = (payload: PublicAlertPayload = {}, neededBack = false) => ({
  showPublicAlert: payload.show || false,
  publicAlertTitle: payload.title || '',
  publicAlertText: payload.popup_text || '',
  publicAlertDiscription: payload.discription || '',
  publicAlertImage: payload.image || '',
  publicAlerPrimaryButtonTitle: payload.primary || '',
  publicAlerSecondaryButtonTitle: payload.secondary || '',
  publicAlerBottomSpacing: payload.bottom_spacing || false,
  publicAlerPrimaryButtonNeedsBack: payload.needs_back || neededBack,
  publicAlertPrimaryAction: payload.publicAlertPrimaryAction || null,
  publicAlertSecondaryAction: payload.publicAlertSecondaryAction || null,
  alert_type: payload.alert_type || 0,
  publicAlertCancellable: payload.cancellable || false,
  popup_style: payload.popup_style || defaultStyle,
});

export type PublicAlert = ReturnType<typeof buildPublicAlert>;
