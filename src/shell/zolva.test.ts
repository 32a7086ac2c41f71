// The icon draws coach marks, and coach marks draw other components: no order of loading may leave a name empty.
test.each([
  ['the entry', './zolva'],
  ['the coach marks', '@/design-system/CoachMarks'],
  ['the icon', '@/design-system/ZolvaIcon'],
])('all 53 components resolve when %s loads first', (_first, path) => {
  jest.isolateModules(() => {
    require(path);
    const components = Object.values(require('./zolva'));
    expect(components).toHaveLength(53);
    expect(components).not.toContain(undefined);
  });
});
