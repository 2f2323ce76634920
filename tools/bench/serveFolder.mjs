/*
 * Answers requests from one folder, compressing each file on first use and keeping the gzipped
 * bytes in memory. A shared counter adds up the script bytes sent until takeScriptBytes reads and
 * resets it. The returned promise settles only once the port is listening, so the address can be
 * used at once.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types = { '.html': 'text/html; charset=utf-8', '.js': 'text/javascript; charset=utf-8', '.svg': 'image/svg+xml' };

/** Serves an exported app as a host on the web would, and counts the JavaScript that it sends. */
export async function serveFolder(folder, port) {
  const files = new Map();
  let scriptBytes = 0;

  // A file changed on disk after its first request is still served in its old form.
  const read = async (path) => {
    const content = files.get(path) ?? gzipSync(await readFile(path));
    files.set(path, content);
    return content;
  };

  const server = createServer(async ({ url }, response) => {
    const { pathname } = new URL(url, 'http://localhost');
    const file = join(folder, normalize(decodeURIComponent(pathname)));
    // A route such as /links/5 has no extension and gets index.html with status 200, and so does a
    // missing /old.js.
    const path = extname(file) && existsSync(file) ? file : join(folder, 'index.html');
    const content = await read(path);
    if (extname(path) === '.js') scriptBytes += content.length;
    response
      .writeHead(200, {
        'content-type': types[extname(path)] ?? 'application/octet-stream',
        'content-encoding': 'gzip',
        'cache-control': 'no-store',
      })
      .end(content);
  });
  await new Promise((resolve) => server.listen(port, 'localhost', resolve));

  return {
    address: `http://localhost:${port}`,
    /** What was sent since the last call. */
    takeScriptBytes() {
      const sent = scriptBytes;
      scriptBytes = 0;
      return sent;
    },
    stop: () => server.close(),
  };
}
