/** What the tags compile to under the test runner. */
export { Fragment, jsx as jsxDEV } from './jsx-runtime';
