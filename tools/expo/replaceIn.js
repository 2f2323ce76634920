/** Edits a generated native source file. Fails if the template has changed. */
module.exports = (from, to) => (config) => {
  const file = config.modResults;
  if (file.contents.includes(to)) return config;
  if (!file.contents.includes(from)) throw new Error(`no "${from}" in ${file.path}`);
  file.contents = file.contents.replace(from, to);
  return config;
};
