// Every npm script starts here, in words that old versions of Node know too: others would end in a stack trace.
const [major, minor] = require('../package.json').engines.node.match(/\d+/g).map(Number);
const [ownMajor, ownMinor] = process.versions.node.split('.').map(Number);

if (ownMajor > major || (ownMajor === major && ownMinor >= minor)) {
  import('./run.mjs');
} else {
  console.error(`Vantreth needs Node ${major}.${minor} or later, and this is ${process.versions.node}.`);
  process.exit(1);
}
