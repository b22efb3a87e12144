import {measureList} from '../list.mjs';

export default async function homeList({openApp}) {
  const page = await openApp({customer: 102, state: {listing: {restaurants: 300}}});
  return {'Home with 300 vendors': await measureList(page)};
}
