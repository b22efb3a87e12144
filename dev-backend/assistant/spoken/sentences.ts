import type {Words} from '@dev-backend/words';

/** All that the local assistant can say aloud. Whatever else it means is written. */
export const SENTENCES = {
  found: ['Here is what I found.', 'هذا ما وجدته.'],
  done: ['Done. Is there anything else?', 'تم. هل من شيء آخر؟'],
  written: ['I have written it down for you.', 'كتبت لك الجواب.'],
  unheard: ['I did not hear you. Please say it again.', 'لم أسمعك. من فضلك قلها مرة أخرى.'],
  numbers: [
    'one, two, three, four, five, six, seven, eight, nine, ten, eleven, twelve, thirteen, fourteen, fifteen, sixteen, seventeen, eighteen, nineteen, twenty.',
    'واحد، اثنان، ثلاثة، أربعة، خمسة، ستة، سبعة، ثمانية، تسعة، عشرة، أحد عشر، اثنا عشر، ثلاثة عشر، أربعة عشر، خمسة عشر، ستة عشر، سبعة عشر، ثمانية عشر، تسعة عشر، عشرون.',
  ],
} satisfies Record<string, Words>;
export type Sentence = keyof typeof SENTENCES;
