/*
 * Turns an advertisement's settings into the props of a card, with the title and body each built
 * as a line of separately coloured and sized texts.
 */
import type {HeroCard} from '@/core/defaults/appletTypes';
import {FormatText} from '@/design-system/FormatText';
import {PEARL} from '@/design-system/theme/colors';
import type {ZolvaCardProps} from '@/design-system/ZolvaCard';

type HeroSettings = Partial<HeroCard> & {
  subTitleFontSize?: number;
  pricePmxTitle?: string;
  pricePmxTitleColor?: string;
  showTag?: boolean;
};

type Run = [text: string | undefined, color: string | undefined, size?: number];

/**
 * Empty texts are dropped before the index is taken, so the first text that remains has no leading
 * space even if the heading itself is missing. `PEARL` stands in only for an undefined colour.
 */
const lineOf = (...runs: Run[]) =>
  runs
    .filter(([text]) => text)
    .map(([text, color = PEARL, size], index) => (
      <FormatText key={index} styles={['extraBold', 'fontSize']} fontSize={size} colorFixed={color}>
        {index === 0 ? text : ` ${text}`}
      </FormatText>
    ));

/** The card of an advertisement: a heading and a price over a picture. */
export function CardHeroStyle1(hero: HeroSettings = {}): ZolvaCardProps {
  const {imgBg, cardHeroSmall = false, showTag = false} = hero;
  const size = cardHeroSmall
    ? {title: 20, titleNote: 15, body: 12, bodyNote: 9}
    : {title: 40, titleNote: 25, body: 20, bodyNote: 15};

  // `subTitleFontSize` acts as a switch: a nonzero one gives the subtitle `size.body`, 12 on a
  // small card and 20 on a large one, whatever its own number.
  return {
    title: lineOf(
      [hero.title, hero.titleColor, size.title],
      [hero.pricePmxTitle, hero.pricePmxTitleColor, size.titleNote],
    ),
    body: lineOf(
      [hero.subTitle, hero.subTitleColor, hero.subTitleFontSize && size.body],
      [hero.price, hero.priceColor, size.body],
      [hero.pricePmx, hero.pricePmxColor, size.bodyNote],
    ),
    showTag,
    neumorphic: false,
    largeContent: !cardHeroSmall,
    shadow: true,
    minHeight: cardHeroSmall ? 220 : 550,
    iconActionBottom: true,
    imgBg,
    cardHeroSmall,
  };
}
