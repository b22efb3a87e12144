/** A phone reaches developer pages through the developer settings. */
export function openDevPage() {}
