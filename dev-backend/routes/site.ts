import {type Context, Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {sitePage} from '@dev-backend/site/layout';
import {partnerThanks, SITE_PAGES} from '@dev-backend/site/pages';

import {ARABIC, ENGLISH} from '@/constants/enumerations';

/** The operator's public web site, in English below "en" and in Arabic below "ar". */
export const siteRoutes = new Hono<TownEnv>();

function show(context: Context<TownEnv>, draw = SITE_PAGES[context.req.param('page') ?? '']) {
  const language = context.req.param('language') === 'ar' ? ARABIC : ENGLISH;
  const page = draw?.(language, new URL(context.req.url).origin);
  return page ? context.html(sitePage(language, page.title, page.content)) : context.notFound();
}

siteRoutes.get('/:language{en|ar}/:page', context => show(context));
siteRoutes.post('/:language{en|ar}/partner-with-us', context => show(context, partnerThanks));
