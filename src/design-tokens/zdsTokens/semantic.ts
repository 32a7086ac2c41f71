/*
 * Maps the design system's roles to concrete values: a colour for each part and state, plus type
 * styles, sizes, spacing, corner radii and effects. Colours are picked from the palette in
 * `options`, while everything else is written out here. The tables are built once, when the module
 * loads, so `options` has to be evaluated first and must not import this module in turn. Paddings
 * feed the margins, and both then go into the one nested object that `zdsTokens` exposes beside
 * the palette. The nested values are not frozen, so a write to one would be seen by every reader.
 */
import {options} from './options';

/**
 * Roles below name a palette entry and never a raw colour, so a changed shade is edited in
 * `options` and reaches every role that uses it. The lookups run while the module loads, which
 * means that a palette entry replaced later does not alter a role already built. Shades with a
 * hyphen in their name need the bracket form, as in `colour['raven-16']`.
 */
const {colour} = options;

/**
 * The steps are plain numbers without a unit, unlike the `rem` strings in the type styles. They
 * rise from 0 to 56, and from `2xsmall` on each step adds 8: 8, 16, 24 and so on. Below that the
 * spacing is uneven, so a step cannot be worked out from its position. Names that begin with a
 * digit must stay quoted to be valid keys. A new or changed step here also turns up in the margins
 * and the gaps.
 */
const paddings = {
  '5xsmall': 0,
  '4xsmall': 2.08,
  '3xsmall': 4,
  '2xsmall': 8,
  xsmall: 16,
  small: 24,
  medium: 32,
  large: 40,
  xlarge: 48,
  '2xlarge': 56,
};
/**
 * The spread copies all ten padding steps and then adds three wider ones, so `margins.small` is 24
 * just like `paddings.small`, while `3xlarge` (64) exists for margins alone. To give a margin a
 * value of its own, write the key after the spread, because the later key wins; written before it,
 * the padding's value would replace it. The same object serves as `spacing.margin` and
 * `spacing.gap`, so those two cannot differ until one gets its own copy.
 */
const margins = {...paddings, '3xlarge': 64, '4xlarge': 72, '5xlarge': 80};

/**
 * State keys differ from group to group: only some have `active` or `selected`, so check the key
 * before moving a component to another group. Under `opacity`, backgrounds run on pearl with raven
 * as `inverse`, and foregrounds the other way round, which keeps text and ground apart at the same
 * step. Some sizes stand here twice and must change together: a `fontSize` in rem times 16 gives
 * the number under `font-size`, so '3.5rem' is 56 and '0.88rem' is 14.08. Likewise `intense` is
 * 0.64 as a number and a `-64` shade as a colour.
 */
export const semantic = {
  colour: {
    background: {
      interactive: {
        primary: {
          default: colour.sunshine,
          hover: colour['raven-16'],
          hit: colour.raven,
          active: colour['raven-24'],
          disabled: colour['raven-8'],
        },
        secondary: {
          default: colour.raven,
          hover: colour['raven-16'],
          hit: colour.sunshine,
          disabled: colour['raven-8'],
        },
        tertiary: {
          default: colour.raven,
          hover: colour['raven-24'],
          hit: colour.raven,
          disabled: colour['raven-8'],
          selected: colour.raven,
        },
        quaternary: {default: colour.pearl, hover: colour['pearl-64'], hit: colour.raven, disabled: colour['pearl-16']},
      },
      accent: {primary: colour.sunshine, Secondary: colour.raven, tertiary: colour.cloud},
      opacity: {
        max: colour.pearl,
        intense: colour['pearl-64'],
        tempered: colour['pearl-32'],
        restrained: colour['pearl-24'],
        faint: colour['pearl-16'],
        inverse: {
          max: colour.raven,
          intense: colour['raven-64'],
          tempered: colour['raven-32'],
          restrained: colour['raven-24'],
          faint: colour['raven-16'],
        },
      },
      system: {success: colour.park, info: colour.sunshine, warning: colour.hornet, error: colour['red-sentinel']},
    },
    border: {
      accent: {primary: colour.sunshine, secondary: colour.pearl, tertiary: colour.raven},
      interactive: {
        primary: {
          default: colour.raven,
          hover: colour['raven-32'],
          hit: colour.sunshine,
          disabled: colour['raven-8'],
          selected: colour['raven-32'],
        },
        tertiary: {default: colour.raven, disabled: colour['raven-16']},
      },
      input: {
        controls: {
          default: colour.raven,
          hover: colour['raven-64'],
          press: colour.raven,
          active: colour.raven,
          hit: colour.sunshine,
          complete: colour.sunshine,
          error: colour['red-sentinel'],
          disabled: colour['raven-16'],
        },
      },
      system: {
        info: colour['raven-16'],
        warning: colour['raven-16'],
        error: colour['raven-16'],
        success: colour['raven-16'],
      },
    },
    foreground: {
      accent: {primary: colour.sunshine, secondary: colour.pearl, tertiary: colour.raven},
      interactive: {
        primary: {
          default: colour.raven,
          hover: colour['raven-64'],
          hit: colour.sunshine,
          disabled: colour['raven-16'],
          active: colour.raven,
          selected: colour.raven,
          placeholder: colour['raven-16'],
        },
        secondary: {
          default: colour.sunshine,
          hover: colour['pearl-64'],
          hit: colour.raven,
          disabled: colour['pearl-16'],
          selected: colour.pearl,
        },
        tertiary: {
          default: colour.raven,
          hover: colour['raven-64'],
          hit: colour.sunshine,
          disabled: colour['raven-16'],
          selected: colour.pearl,
        },
        quaternary: {
          default: colour.raven,
          hover: colour['raven-64'],
          hit: colour.sunshine,
          disabled: colour['raven-16'],
        },
      },
      opacity: {
        max: colour.raven,
        intense: colour['raven-64'],
        tempered: colour['raven-32'],
        restrained: colour['raven-24'],
        faint: colour['raven-16'],
        inverse: {
          max: colour.pearl,
          intense: colour['pearl-64'],
          tempered: colour['pearl-32'],
          restrained: colour['pearl-24'],
          faint: colour['pearl-16'],
        },
      },
      system: {info: colour.pearl, warning: colour.pearl, success: colour.pearl, danger: colour.pearl},
    },
    canvas: {primary: colour.pearl, secondary: colour.raven, tertiary: colour.porcelain},
    card: {
      background: {
        accent: {primary: colour.sunshine, secondary: colour.raven, tertiary: colour.pearl},
        interactive: {
          primary: {default: colour.pearl, hover: colour.cloud, hit: colour.raven, disabled: colour['raven-8']},
          secondary: {default: colour.raven, hover: colour.cloud, hit: colour.pearl, disabled: colour['raven-8']},
        },
      },
      foreground: {
        interactive: {
          primary: {default: colour.raven, hover: colour['raven-64'], hit: colour.pearl, disabled: colour['raven-16']},
          secondary: {
            default: colour.pearl,
            hover: colour['raven-64'],
            hit: colour.raven,
            disabled: colour['raven-16'],
          },
        },
      },
      border: {
        interactive: {
          primary: {
            default: colour['raven-16'],
            hover: colour['raven-32'],
            disabled: colour['raven-8'],
            hit: colour.pearl,
          },
        },
      },
    },
  },
  typography: {
    display: {
      small: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '100%',
        fontSize: '3.5rem',
        letterSpacing: '0',
      },
      medium: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '100%',
        fontSize: '4rem',
        letterSpacing: '0',
      },
      large: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '100%',
        fontSize: '4.5rem',
        letterSpacing: '0',
      },
      xlarge: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '100%',
        fontSize: '5rem',
        letterSpacing: '0',
      },
    },
    headline: {
      xsmall: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '100%',
        fontSize: '1.5rem',
        letterSpacing: '0',
      },
      small: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '120%',
        fontSize: '2rem',
        letterSpacing: '0',
      },
      medium: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '120%',
        fontSize: '2.5rem',
        letterSpacing: '0',
      },
      large: {
        fontFamily: 'Orvane Sans',
        fontWeight: 'ExtraBold',
        lineHeight: '120%',
        fontSize: '3rem',
        letterSpacing: '0',
      },
    },
    micro: {
      small: {fontFamily: 'Orvane Sans', fontWeight: 'Light', lineHeight: '100%', fontSize: '0.75rem'},
      large: {fontFamily: 'Orvane Sans', fontWeight: 'Light', lineHeight: '150%', fontSize: '0.88rem'},
    },
    body: {
      small: {fontFamily: 'Orvane Sans', fontWeight: 'ExtraBold', lineHeight: '100%', fontSize: '1rem'},
      large: {fontFamily: 'Orvane Sans', fontWeight: 'ExtraBold', lineHeight: '150%', fontSize: '1.25rem'},
    },
    'font-weight': {subdued: 'Light', steady: 'Regular', strong: 'Bold', powerful: 'ExtraBold'},
    'line-height': {tight: 1, compact: 1.2, extended: 1.5},
    'text-case': {upper: 'uppercase'},
    letterspacing: {normal: '0', loose: 4, extended: 8},
    'paragraph-spacing': {extended: 24},
    'font-size': {
      heading: {xsmall: 24, small: 32, medium: 40, large: 48},
      body: {small: 16, medium: 18.08, large: 20},
      micro: {small: 12, large: 14.08},
      display: {small: 56, medium: 64, large: 72, xlarge: 80},
    },
  },
  sizing: {
    icon: {small: 16, medium: 24, large: 32, xlarge: 48, '2xlarge': 64},
    element: {
      xsmall: 4,
      small: 8,
      medium: 16,
      large: 24,
      xlarge: 32,
      '2xlarge': 48,
      '3xlarge': 56,
      '4xlarge': 64,
      '5xlarge': 72,
      '6xlarge': 80,
    },
  },
  spacing: {margin: margins, padding: paddings, gap: margins},
  'border-radius': {xsmall: 4, small: 8, medium: 12, large: 16, Xlarge: 24},
  opacity: {max: 1, intense: 0.64, tempered: 0.32, restrained: 0.24, faint: 0.16},
  'drop-shadow': {interactive: {hover: '0px 4px 16px 0px rgba(0, 0, 0, 0.16)'}},
  'box-shadow': {large: {boxShadow: '0rem 0.25rem 1rem 0rem rgba(0, 0, 0, 0.16)'}},
  'background-blur': {extreme: {backgroundBlur: '6rem'}},
  filter: {'background-blur': {extreme: {backgroundBlur: '6rem'}}},
};
