export const watchOtherTabs = (onStored: (name: string) => void) =>
  window.addEventListener('storage', ({key, newValue}) => {
    if (key !== null && newValue !== null) {
      onStored(key);
    }
  });
