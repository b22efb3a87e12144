import type {LanguageId} from '@/constants/enumerations';

const TERMS = [
  [
    'We carry what fits into a backpack of 45 litres and weighs up to 12 kg.',
    'No money, medicine on prescription, animals or anything forbidden by law.',
    'Pack it well: we insure each errand up to QAR 500.',
    'You can cancel free of charge until a rider is on his way.',
  ],
  [
    'ننقل ما تتسع له حقيبة سعتها 45 لتراً ولا يزيد وزنه على 12 كغ.',
    'لا ننقل النقود أو الأدوية الموصوفة أو الحيوانات أو ما يمنعه القانون.',
    'غلّف أغراضك جيداً: نؤمّن كل مهمة حتى QAR 500.',
    'يمكنك الإلغاء مجاناً حتى ينطلق المندوب.',
  ],
] as const;

/** The terms of an errand, as HTML for the app's own page. */
export function termsOfErrands(language: LanguageId): string {
  const items = TERMS[language].map(term => `<li>${term}</li>`).join('');
  return `<meta name="viewport" content="width=device-width"><body dir="${language ? 'rtl' : 'ltr'}" style="font:16px/1.6 system-ui;margin:24px;color:#1c1028"><ul style="padding-inline-start:20px">${items}</ul></body>`;
}
