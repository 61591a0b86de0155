/*
 * Shows the basic kit components in their states: text, press areas, buttons, images and the
 * spinner. Most samples are fixed; the press areas share one counter, so that a press leaves
 * something to see.
 */
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Button, Icon, IconButton, Image, Spinner, Text, TouchableOpacity, View } from '@/framework/ui/kit';
import { outlinedButton, row, square } from '@/src/themes/looks';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

const line = { ...row, gap: 30 };

/**
 * The count in the `status` text tells whether a press got through, which is how the disabled
 * button, with the same handler as the others, can be shown to do nothing. The checkbox is ticked
 * on odd counts, whichever area was pressed: after three presses it is on, after four off.
 */
const PressAreas = () => {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <View defaultStyle={line}>
      <IconButton icon="close" label={texts().currency.CLOSE} onPress={press} />
      <IconButton icon="trash" label={texts().favourite.REMOVE} onPress={press} disabled />
      <TouchableOpacity role="link" onPress={press}>
        <Text decorationLine="underline">{texts().sidebar.SEE_ALL}</Text>
      </TouchableOpacity>
      <TouchableOpacity role="checkbox" aria-checked={presses % 2 === 1} aria-label="Check" onPress={press}>
        <Icon name="check" size={20} />
      </TouchableOpacity>
      <Text role="status" safelyTranslation>
        {presses}
      </Text>
    </View>
  );
};

export const Basics = () => {
  // Texts are looked up while rendering because the router puts the language into the container
  // only then; at module level there would be none yet.
  const { CONTINUE } = texts().currency;
  // The `Text` sample covers filled-in name parameters, a long text held to one line and a bare
  // string given without `safelyTranslation`. The last `Button` gets its messages as a list of
  // lists with a gap in it, one message being words by language and the other a plain string.
  return (
    <Section>
      <Sample name="Text">
        <Text size="h1" bold>
          {texts().basket.PAGE_TITLE}
        </Text>
        <Text textParams={{ firstName: 'Ayşe', lastName: 'Demir' }} color="success" align="right">
          {texts().sidebar.USER_NAME}
        </Text>
        <Text numberOfLines={1} decorationLine="line">
          {LONG}
        </Text>
        <Text>forgotten</Text>
      </Sample>
      <Sample name="Press areas">
        <PressAreas />
      </Sample>
      <Sample name="Button">
        <Button text={CONTINUE} />
        <Button text={CONTINUE} disabled />
        <Button
          text={CONTINUE}
          defaultStyle={outlinedButton}
          textProps={{ defaultStyle: { color: '#000' } }}
          iconName="right-arrow"
        />
        <Button text={CONTINUE} validation={[[LONG], undefined, ['Stok yok']]} />
      </Sample>
      <Sample name="Image and spinner">
        <View defaultStyle={line}>
          <Image source={ServiceContainer.get('themeConfig').images.LOGO} resizeMode="contain" defaultStyle={square(80)} />
          <View defaultStyle={square(80)}>
            <Image source={{ uri: '' }} />
          </View>
          <View defaultStyle={square(80)}>
            <Text>{CONTINUE}</Text>
            <Spinner transparent />
          </View>
        </View>
      </Sample>
    </Section>
  );
};
