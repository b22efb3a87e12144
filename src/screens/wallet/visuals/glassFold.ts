export type Fold = {
  /** Where the fold begins and ends, in fractions of the card. */
  foldStart: number;
  foldStartY?: number;
  foldEnd: {x: number; y: number};
  /** The share of the fold over which the wedge fades out. */
  fade?: number;
};

/** The outlines of a glass card's wedge, and of its fading end where the fold stops inside the card. */
export function glassFold(width: number, height: number, fold: Fold) {
  const {foldStart, foldStartY = 0, foldEnd, fade = 0.25} = fold;
  const [x1, y1] = [foldStart * width, foldStartY * height];
  const [x2, y2] = [foldEnd.x * width, foldEnd.y * height];
  const [fx, fy] = [x1 + (x2 - x1) * (1 - fade), y1 + (y2 - y1) * (1 - fade)];
  const reachesEdge = foldEnd.x >= 1;
  const start = y1 > 0 ? `M${x1} ${y1}V0` : `M${x1} 0`;
  return {
    line: {x1, y1, x2, y2},
    wedge: `${start}H${width}${reachesEdge ? `V${y2}` : `V${fy}L${fx} ${fy}`}Z`,
    fading: reachesEdge
      ? undefined
      : {outline: `M${fx} ${fy}H${width}V${y2}L${x2} ${y2}Z`, from: fy, to: y2},
  };
}
