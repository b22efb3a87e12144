// Lays a compressed copy beside each built text file, for the server to send in its place.
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {gzipSync} from 'node:zlib';

for (const file of readdirSync('dist', {recursive: true})) {
  if (/\.(js|css|html|svg|json|ttf)$/.test(file)) {
    writeFileSync(`dist/${file}.gz`, gzipSync(readFileSync(`dist/${file}`)));
  }
}
