export const showSystemToast = (_message: string) => {};
