/*
 * Serves the stories of a number, grouped by category, and remembers which categories that number
 * has viewed. The stories are rebuilt for each request, because some links carry the request's
 * origin; what lasts is a set of category names per line. A PUT adds a category to that set, and
 * the next GET marks each story of the category as viewed.
 */
import {header, originOf, ownLine, refuse, service} from '../http';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

const viewedBy = slice((_line: Line) => new Set<string>());

const categoriesAt = (origin: string) => ({
  deals: [
    {title: 'Top deals', image: 'Onboarding01', duration: 50, link: 'BuyDataScreen', link_text: 'Buy data'},
    {title: 'A new phone', image: 'Onboarding02', duration: '80', link: `${origin}/pages/site/shop`, link_text: 'Shop'},
  ],
  rewards: [{title: 'Your rewards', image: 'Onboarding03', link: 'GiftScreen', link_text: 'See my gifts'}],
  travel: [
    {
      title: 'Going abroad',
      image: 'Onboarding04',
      shareText: 'Stay in touch wherever you go',
      shareLink: `${origin}/pages/site/help`,
    },
  ],
});

export const stories = service()
  .get('/stories', c => {
    const viewed = viewedBy(ownLine(c));
    header(c, 'X-Customer-Segment', /^(cbu|ebu)$/);
    header(c, 'X-Subscriber-Type', /^(prepaid|postpaid)$/);
    header(c, 'X-Govt-Subscriber', /^(yes|no)$/);
    const categories = Object.entries(categoriesAt(originOf(c))).map(([category, list]) => [
      category,
      list.map(story => ({...story, viewed: viewed.has(category)})),
    ]);
    return c.json(Object.fromEntries(categories));
  })
  .put('/stories/view', c => {
    const viewed = viewedBy(ownLine(c));
    const category = header(c, 'X-Story-Category');
    // An unknown category falls through both empty defaults and leaves `first` undefined, so the
    // check below answers 404 instead of failing on the destructuring.
    const [, [first] = []] = Object.entries(categoriesAt(originOf(c))).find(([name]) => name === category) ?? [];
    if (first?.title !== header(c, 'X-Story-Id')) refuse(404, 'Unknown story');
    viewed.add(category);
    return c.json({});
  });
