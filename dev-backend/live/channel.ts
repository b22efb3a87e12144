import type {World} from '@dev-backend/world';

import type {Params} from '@/records/common';
import type {LiveDocument, LiveOperation} from '@/records/live';
import type {AnyShape, Sent} from '@/records/shape';

export type Feed = {
  root: string;
  read: (world: World, time: number, variables: Params) => unknown;
};

/** A subscription of `src/records/live.ts`: its event at a time, or nothing while it is silent. */
export const feed = <Variables, Result extends AnyShape>(
  {root}: LiveOperation<Variables, Result>,
  read: (
    world: World,
    time: number,
    variables: Partial<Record<keyof Variables, unknown>>,
  ) => Sent<Result> | undefined,
): Feed => ({root, read: read as Feed['read']});

type ReadDocuments = (world: World, time: number, ...groups: string[]) => LiveDocument[];

type MergeDocument = (world: World, fields: Params, ...groups: string[]) => void;

/** The documents at the paths that match, at a time. Both functions also get the pattern's groups. */
export const documentsAt = (path: RegExp, read: ReadDocuments, merge?: MergeDocument) => ({
  path,
  read,
  merge,
});
