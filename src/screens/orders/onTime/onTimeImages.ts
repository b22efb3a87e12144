export const onTimeImages = {
  shield: require('../../../assets/images/on-time/shield2.png') as number,
  voucher: require('../../../assets/images/on-time/voucher.png') as number,
  whereItWorks: require('../../../assets/images/on-time/WhereItWorks.png') as number,
  terms: require('../../../assets/images/on-time/terms.png') as number,
};
