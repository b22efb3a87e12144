/** Drawn pictures stay on the disk, so that the next start of the back end need not draw the town again. */
import {createHash, randomUUID} from 'node:crypto';
import {readdirSync, readFileSync} from 'node:fs';
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import path from 'node:path';

const hashOf = (text: string) => createHash('sha1').update(text).digest('hex');

let folder: string | undefined;

/** Named after the code that draws: a changed drawing begins a new archive. */
function findFolder() {
  const sources = readdirSync(__dirname, {recursive: true, encoding: 'utf8'})
    .filter(file => file.endsWith('.ts'))
    .sort()
    .map(file => readFileSync(path.join(__dirname, file), 'utf8'));
  return path.join(tmpdir(), 'kelvadi-pictures', hashOf(sources.join()));
}

async function keep(file: string, picture: Uint8Array) {
  // Another back end may read at the same moment: the file appears whole or not at all.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(path.dirname(file), {recursive: true});
  await writeFile(draft, picture);
  await rename(draft, file);
}

export async function archived(address: string, draw: () => Promise<Uint8Array | undefined>) {
  folder ??= findFolder();
  const file = path.join(folder, hashOf(address));
  return readFile(file).catch(async () => {
    const picture = await draw();
    // Without room on the disk it is drawn again next time.
    await (picture && keep(file, picture).catch(() => {}));
    return picture;
  });
}
