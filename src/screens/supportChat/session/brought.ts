import type {KeyedItem} from './feed';

export const idsOf = (items: KeyedItem[]) => items.map(({_id}) => _id);

/**
 * The feed has brought what was sent while the chat held the `known` items, whatever became of the
 * request's answer. Without a `message` it was a photo or video, whose name only the back end knows.
 */
export const isBrought = (items: KeyedItem[], known: string[], message?: string) =>
  items.some(item => {
    const isOwn = item.user?.role !== 'agent' && !item.fromBot;
    const isIt = message === undefined ? Boolean(item.file) : item.message.trim() === message;
    return isOwn && isIt && !known.includes(item._id);
  });
