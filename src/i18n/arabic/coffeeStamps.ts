export const coffeeStamps = {
  stamps_order_now: 'اطلب الآن',
  stamps_remove_question: 'هل تريد إزالته من السلة؟',
  stamps_km: 'كم',
  stamps_mins: 'دقيقة',
  stamps_away: 'على بعد {time}',
};
