/**
 * Films the club's five pearls into `files/`, and draws the one that the app carries itself:
 * `npx tsx dev-backend/clips/makePearls.ts`. Needs ffmpeg.
 */
import {execFileSync} from 'node:child_process';
import {writeFileSync} from 'node:fs';
import path from 'node:path';

import {newSheet} from '@dev-backend/pictures/draw';
import {drawPearl} from '@dev-backend/pictures/pearls';
import {TIERS} from '@dev-backend/town/accounts';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';

const SIDE = 400;
const FRAMES_PER_SECOND = 20;
const FRAMES = 5 * FRAMES_PER_SECOND;

const SETTINGS = `-y -loglevel error -f rawvideo -pix_fmt rgba -s ${SIDE}x${SIDE} -r ${FRAMES_PER_SECOND} -i -
  -vf scale=out_color_matrix=bt709 -colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1
  -c:v libx264 -profile:v main -pix_fmt yuv420p -preset slow -crf 23 -movflags +faststart`;

for (const [level, [name]] of Object.entries(TIERS)) {
  const sheet = newSheet(SIDE, SIDE, name);
  const frames = Array.from({length: FRAMES}, (_, frame) => {
    // A video has no transparency: the app cuts the circle out.
    drawPearl(sheet, Number(level), frame / FRAMES, false);
    return Buffer.from(sheet.pen.canvas.data());
  });
  const file = path.join(__dirname, 'files', `${name.toLowerCase()}.mp4`);
  execFileSync('ffmpeg', [...SETTINGS.split(/\s+/), file], {input: Buffer.concat(frames)});
}

const diamond = newSheet(SIDE, SIDE, 'diamond');
drawPearl(diamond, PEARL_TIER_LEVEL.DIAMOND);
writeFileSync(
  path.join(__dirname, '../../src/assets/images/pearls/diamond.png'),
  diamond.pen.canvas.toBuffer('image/png'),
);
