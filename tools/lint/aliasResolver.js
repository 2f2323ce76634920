// Lets the layer rules follow `@/…` imports. Without a resolver they would pass them unchecked.
const { join } = require('node:path');
const node = require('eslint-import-resolver-node');

exports.interfaceVersion = 2;
exports.resolve = (source, file, config) =>
  node.resolve(source.replace(/^@\//, join(__dirname, '../../src/')), file, config);
