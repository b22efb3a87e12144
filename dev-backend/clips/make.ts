/**
 * Makes the clips and posters in `files/`: `npx tsx dev-backend/clips/make.ts`. Only this script
 * needs ffmpeg. H.264 with AAC is the one form that every phone and browser plays.
 */
import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdirSync, writeFileSync} from 'node:fs';
import path from 'node:path';

import {motifCodes} from '@dev-backend/pictures/address';
import {newSheet} from '@dev-backend/pictures/draw';
import {loadEmoji} from '@dev-backend/pictures/emoji';
import {napkin, sparkle, table} from '@dev-backend/pictures/grounds';
import {at, FULL_TURN, oval, polar, type Sheet, times} from '@dev-backend/pictures/pen';
import {drawThing, isDish} from '@dev-backend/pictures/things';

import {type Clip, CLIPS} from './clips';

const FILES = path.join(__dirname, 'files');
const FRAMES_PER_SECOND = 24;
const SIZES = {upright: [540, 960], wide: [960, 540]} as const;
/** The last share of a shot, in which the next one pushes it out. */
const PUSH = 0.2;

/** One thing on its table, drawn once; the result films it at a time from 0 to 1. */
function setShot({width, height}: Sheet, thing: string, seed: string) {
  const size = Math.min(width, height);
  const ground = newSheet(width, height, seed);
  table(ground, seed);
  if (isDish(thing)) {
    napkin(ground, [width * 0.36, height * 0.64, size * 0.7, -20]);
  } else {
    oval(ground.pen, '#ffffff40', width / 2, height / 2, size * 0.44);
  }
  const star = newSheet(800, 800, seed);
  drawThing(star, thing, [400, 400, 640]);
  return (sheet: Sheet, time: number) => {
    const {pen} = sheet;
    const turn = isDish(thing) ? time * 40 - 20 : Math.sin(time * FULL_TURN) * 3;
    pen.drawImage(ground.pen.canvas, 0, 0);
    at(pen, [width / 2, height / 2, size * (0.92 + time * 0.14), turn], () =>
      pen.drawImage(star.pen.canvas, -50, -50, 100, 100),
    );
    times(7, index => {
      const [x, y] = polar(index * 0.9 + time * 0.4, 0.4);
      const twinkle = Math.abs(Math.sin(time * 5 + index));
      sparkle(sheet, '#ffffffdd', [width * (0.5 + x), height * (0.5 + y * 0.8), 8 + twinkle * 30]);
    });
  };
}

/** Four plucked notes a second on a five-tone scale, over a soft bass, as an ffmpeg expression. */
function tune(number: number): string {
  const key = 262 * 2 ** (((number * 5) % 12) / 12);
  const step = `mod(floor(t*4)*${2 + (number % 2)}+floor(t),5)`;
  const pluck = `sin(2*PI*${key}*pow(2,floor(${step}*2.4)/12)*mod(t,0.25))*exp(-16*mod(t,0.25))`;
  const bass = `sin(2*PI*${key / 2}*mod(t,1))*exp(-5*mod(t,1))`;
  return `0.22*${pluck}+0.16*${bass}`;
}

async function make({name, shape, seconds, shots}: Clip, number: number) {
  const [width, height] = SIZES[shape];
  const sheet = newSheet(width, height, name);
  const things = motifCodes(shots);
  await loadEmoji(things);
  const films = things.map((thing, index) => setShot(sheet, thing, String(number * 4 + index)));
  const settings = `-y -loglevel error -f rawvideo -pix_fmt rgba -s ${width}x${height} -r ${FRAMES_PER_SECOND} -i -
    -f lavfi -i aevalsrc='${tune(number)}':d=${seconds} -c:a aac -b:a 40k
    -c:v libx264 -profile:v main -pix_fmt yuv420p -preset slow -crf 29 -g 48 -movflags +faststart`;
  const ffmpeg = spawn('ffmpeg', [...settings.split(/\s+/), path.join(FILES, `${name}.mp4`)], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const frames = seconds * FRAMES_PER_SECOND;
  for (let frame = 0; frame < frames; frame += 1) {
    const progress = (frame / frames) * films.length;
    const [shot, time] = [Math.floor(progress), progress % 1];
    const pushed = (1 - Math.cos(Math.max(0, (time - 1 + PUSH) / PUSH) * Math.PI)) / 2;
    at(sheet.pen, [-pushed * width, 0, 100], () => films[shot]?.(sheet, time));
    // The last shot gives way to the first, so that the clip loops without a jump.
    at(sheet.pen, [(1 - pushed) * width, 0, 100], () =>
      films[(shot + 1) % films.length]?.(sheet, 0),
    );
    if (frame === 0) {
      writeFileSync(path.join(FILES, `${name}.webp`), sheet.pen.canvas.encodeSync('webp', 78));
    }
    if (!ffmpeg.stdin.write(Buffer.from(sheet.pen.canvas.data()))) {
      await once(ffmpeg.stdin, 'drain');
    }
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, 'close');
  if (ffmpeg.exitCode !== 0) {
    throw new Error(`ffmpeg could not make ${name}`);
  }
}

mkdirSync(FILES, {recursive: true});
void Promise.all(CLIPS.map(make));
