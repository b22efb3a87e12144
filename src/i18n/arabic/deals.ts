/** The list of deals. */
export const deals = {
  deals_free_delivery: 'توصيل مجاني',
};
