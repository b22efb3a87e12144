// Computes the sounds of the gift boxes into src/assets/sounds. Needs ffmpeg.
import {execFileSync} from 'node:child_process';

function write(name, seconds, wave) {
  const input = ['-f', 'lavfi', '-i', `aevalsrc='${wave}':s=44100:d=${seconds}`];
  execFileSync('ffmpeg', [
    '-y',
    '-v',
    'error',
    ...input,
    '-b:a',
    '64k',
    `src/assets/sounds/${name}.mp3`,
  ]);
}

// Eighteen strokes a second: a snare's rattle over the tone of its skin.
write('drumRoll', 3, '0.4*exp(-45*mod(t,1/18))*(0.7*(2*random(0)-1)+0.5*sin(2*PI*180*t))');

// A rising major chord of bells.
const bell = (pitch, index) => {
  const since = `(t-${index * 0.11})`;
  return `gte(${since},0)*exp(-3*abs(${since}))*(sin(2*PI*${pitch}*${since})+0.3*sin(4*PI*${pitch}*${since}))`;
};
write('win', 2, `0.16*(${[523.25, 659.25, 783.99, 1046.5].map(bell).join('+')})`);
