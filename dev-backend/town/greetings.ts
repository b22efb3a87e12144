/** What customers can have printed on a cup. */
export const GREETINGS = {
  en: [
    'Good morning, sunshine!',
    'Happy birthday!',
    'Thank you for everything',
    'You have got this',
    'Congratulations, well deserved',
    'Get well soon',
    'Thinking of you',
    'A small break for a big day',
    'Sorry! Coffee is on me',
    'Good luck with your exam',
    'Welcome back',
    'Eid Mubarak',
  ],
  ar: [
    'صباح الخير والسعادة',
    'كل عام وأنت بخير',
    'شكراً على كل شيء',
    'أنت قدّها',
    'ألف مبروك، تستاهل',
    'سلامتك، ما تشوف شر',
    'على بالي دائماً',
    'استراحة صغيرة ليوم كبير',
    'آسف! القهوة على حسابي',
    'بالتوفيق في الامتحان',
    'الحمد لله على السلامة',
    'عيدك مبارك',
  ],
};

const CUP = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 300 300">
<linearGradient id="a"><stop stop-color="#B98A5E"/><stop offset=".4" stop-color="#E2BE94"/><stop offset="1" stop-color="#AC7C51"/></linearGradient>
<ellipse cx="150" cy="284" rx="84" ry="8" opacity=".12"/>
<path d="M60 58h180l-20 214q-1 10-12 11q-58 5-116 0q-11-1-12-11z" fill="url(#a)"/>
<path d="M60 58h180l-1 12q-89 6-178 0z" opacity=".14"/>
<path d="M72 40l5-18q1-5 7-5h132q6 0 7 5l5 18z" fill="#43364F"/>
<rect x="50" y="38" width="200" height="23" rx="9" fill="#2B2135"/></svg>`;

/** A cup with room for the sticker that the app lays over it. */
export const PLAIN_CUP = `data:image/svg+xml;base64,${btoa(CUP)}`;
