/** Whether light texts read better on it. Understands "#rrggbb"; other notations count as light. */
export function isDarkColor(color: string): boolean {
  const [red = 255, green = 255, blue = 255] = (color.match(/[\da-f]{2}/gi) ?? []).map(part =>
    parseInt(part, 16),
  );
  return red * 0.299 + green * 0.587 + blue * 0.114 < 150;
}
