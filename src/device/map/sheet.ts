const RULES = `
.maplibregl-map {overflow: hidden; direction: ltr}
.maplibregl-canvas {position: absolute; left: 0; top: 0; outline: none}
.maplibregl-interactive {cursor: grab; user-select: none; touch-action: none}
.maplibregl-interactive:active {cursor: grabbing}
.maplibregl-interactive .maplibregl-canvas {touch-action: none}
.maplibregl-marker {position: absolute; left: 0; top: 0; will-change: transform}
.maplibregl-canary {background-color: salmon}
`;

let isThere = false;

/**
 * The package's own sheet is ten times as large, mostly pictures of buttons that we do not show, and
 * it would come with the first page of the app instead of with the first map.
 */
export function addSheet() {
  if (!isThere) {
    isThere = true;
    const sheet = document.createElement('style');
    sheet.textContent = RULES;
    document.head.append(sheet);
  }
}
