export type Point = readonly [x: number, y: number];
type Stop = readonly [offset: number, colour: string, opacity?: number];

const short = (value: number) => String(Math.round(value * 10) / 10);

/** A path with relative steps, which needs half as many characters as absolute positions. */
export function outline(points: readonly Point[]): string {
  let [fromX, fromY] = [0, 0];
  const steps = points.map(([x, y], index) => {
    const [toX, toY] = [Math.round(x * 10), Math.round(y * 10)];
    const step = `${index === 1 ? 'l' : ''}${(toX - fromX) / 10} ${(toY - fromY) / 10}`;
    [fromX, fromY] = [toX, toY];
    return step;
  });
  return `M${steps.join(' ').replace(/ ([l-])/g, '$1')}z`;
}

export function path(d: string, fill: string, more = ''): string {
  return `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;
}

export function line(d: string, colour: string, width: number, more = ''): string {
  return path(d, 'none', `stroke="${colour}" stroke-width="${short(width)}"${more && ` ${more}`}`);
}

export function shape(points: readonly Point[], fill: string, more = ''): string {
  return path(outline(points), fill, more);
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more = '',
): string {
  const size = `width="${short(width)}" height="${short(height)}"`;
  return `<rect x="${short(x)}" y="${short(y)}" ${size} fill="${fill}"${more && ` ${more}`}/>`;
}

export function oval(
  x: number,
  y: number,
  radiusX: number,
  radiusY: number,
  fill: string,
  more = '',
): string {
  const size = `rx="${short(radiusX)}" ry="${short(radiusY)}"`;
  return `<ellipse cx="${short(x)}" cy="${short(y)}" ${size} fill="${fill}"${more && ` ${more}`}/>`;
}

export function group(content: string, attributes: string): string {
  return `<g ${attributes}>${content}</g>`;
}

/** Creates the gradients of one picture, each with its own id. */
export class Paints {
  private readonly known = new Map<string, string>();

  down(...stops: Stop[]): string {
    return this.add('linearGradient', 'x2="0" y2="1"', stops);
  }

  across(...stops: Stop[]): string {
    return this.add('linearGradient', '', stops);
  }

  glow(colour: string, strength = 1): string {
    return this.add('radialGradient', '', [
      [0, colour, strength],
      [0.4, colour, strength * 0.4],
      [1, colour, 0],
    ]);
  }

  definitions(): string {
    const all = [...this.known].map(([content, id]) => content.replace(' ', ` id="${id}" `));
    return all.length > 0 ? `<defs>${all.join('')}</defs>` : '';
  }

  private add(kind: string, direction: string, stops: readonly Stop[]): string {
    const marks = stops.map(([offset, colour, opacity = 1]) => {
      const veil = opacity < 1 ? ` stop-opacity="${Math.round(opacity * 100) / 100}"` : '';
      return `<stop offset="${offset}" stop-color="${colour}"${veil}/>`;
    });
    const content = `<${kind} ${direction}>${marks.join('')}</${kind}>`;
    const id = this.known.get(content) ?? `p${this.known.size}`;
    this.known.set(content, id);
    return `url(#${id})`;
  }
}

export function picture(width: number, height: number, draw: (paints: Paints) => string): string {
  const paints = new Paints();
  const content = draw(paints);
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">` +
    `${paints.definitions()}${content}</svg>`
  );
}
