import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {Block} from '@/screens/pro/parts/Block';
import {Chevron} from '@/screens/pro/parts/Chevron';

type Props = {faqs?: {question: string; answer: string}[] | null; title: string; maxItems?: number};

export function Faq({faqs, title, maxItems = 3}: Props) {
  const text = useText();
  const [count, setCount] = useState(maxItems);
  if (!faqs?.length) {
    return null;
  }
  const list = faqs
    .slice(0, count)
    .map(({question, answer}) => ({title: question, description: answer}));
  return (
    <Block>
      <Accordion title={title} list={list} />
      {count < faqs.length && (
        <ButtonV2
          variant="default"
          size="small"
          rounded={false}
          onPress={() => setCount(faqs.length)}>
          {text('see_all_faqs', 'See all FAQs')}
        </ButtonV2>
      )}
    </Block>
  );
}

function Accordion({list, title}: {list: {title: string; description: string}[]; title: string}) {
  const [open, setOpen] = useState<number>();
  return (
    <View>
      <CustomText type="H4" accessibilityRole="header">
        {title}
      </CustomText>
      {list.map((item, index) => (
        <View key={index} style={styles.item}>
          <Pressable
            accessibilityRole="button"
            aria-expanded={index === open}
            hitSlop={16}
            onPress={() => setOpen(index === open ? undefined : index)}
            style={styles.row}>
            <CustomText type="P2_MEDIUM" style={styles.question}>
              {item.title}
            </CustomText>
            <Chevron isOpen={index === open} />
          </Pressable>
          {index === open && (
            <CustomText type="P2" color={colors.TextUnselected}>
              {item.description}
            </CustomText>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {gap: 8, paddingVertical: 12, borderBottomWidth: 1, borderColor: colors.border},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  question: {flex: 1},
});
