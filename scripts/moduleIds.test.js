const { writeIds } = require('./moduleIds');

const [start, plainStart] = ['__d(function(g,r,i,a,m,e,_$ids){', '__d(function(g,r,i,a,m,e,d){'];

test.each([
  [
    'asks for the modules themselves',
    `${start}r(_$ids[1])(_$ids[0],_$ids.paths)},7,[12,3456]);`,
    '__d(function(g,r,i,a,m,e){r(3456)(12,void 0)},7);',
  ],
  [
    'keeps the list that tells where later scripts are',
    `${start}r(_$ids[1])(_$ids[0],_$ids.paths)},7,{"0":12,"1":3456,"paths":{"12":"/late.js"}});`,
    `${start}r(3456)(12,_$ids.paths)},7,{"0":12,"1":3456,"paths":{"12":"/late.js"}});`,
  ],
  [
    'lets alone what a plain build has written',
    `${plainStart}r(d[1])(d[0])},7,[12,3456]);`,
    `${plainStart}r(d[1])(d[0])},7,[12,3456]);`,
  ],
])('a script %s', (_case, script, expected) => {
  expect(writeIds(script)).toBe(expected);
});

test('a script with a map of its sources keeps its columns', () => {
  const [first, second] = [
    `${start}r(_$ids[0]).go()},7,[12]);`,
    `${start}r(_$ids[1]).go()},8,[7,12]);`,
  ];
  const written = writeIds(`${first}\n${second}`, true).split('\n');
  expect(written.map((line) => line.indexOf('.go'))).toEqual(
    [first, second].map((line) => line.indexOf('.go')),
  );
  expect(written.join()).not.toContain('ids');
});
