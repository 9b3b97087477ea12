/*
 * Turns the lines of a dream's text into two pictures and a list of the places where they differ.
 * The first line names the scenery; each further line becomes a Thing with a look before and a
 * look after. Paint draws the looks of one side over the same scenery, and Room gives the place
 * and finger size of each change. PictureLevel builds its tap areas from that list.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Kelmo.Films;

namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A dream as its text tells it, painted twice; the second time some things have changed.</summary>
/// <param name="Changes">Where something is different, from the middle of the picture, y upwards, and how large it is for a finger.</param>
sealed partial record Dream(Picture First, Picture Second, IReadOnlyList<(Vector2 At, Vector2 Size)> Changes)
{
    public const float Width = 604, Height = 548;

    const float Land = 0.78f;

    /// <exception cref="FormatException">A line can't be understood, or names what nobody has drawn.</exception>
    public static Dream Read(IEnumerable<string> lines)
    {
        // Blank lines and lines that begin with two slashes drop out first. At least one must
        // remain, since told[0] is the scenery, with an optional shift: "Name at 40" moves it by
        // 40.
        string[] told = [.. lines.Where(line => line.Trim() != "" && !line.StartsWith("//", StringComparison.Ordinal))];
        Thing[] things = [.. told.Skip(1).Select(Thing.Read)];
        string[] place = told[0].Split(" at ");
        Picture land = Wardrobe.Scenery(place[0].Trim());
        float shift = place.Length > 1 ? float.Parse(place[1], CultureInfo.InvariantCulture) : 0;
        Picture first = Paint(land, shift, [.. things.Select(it => it.Before)]), second = Paint(land, shift, [.. things.Select(it => it.After)]);
        // Looks compare by value, so an unchanged thing drops out, while a missing look differs
        // from one that is there. The order of the text stays, and PictureLevel numbers the
        // differences by it.
        return new Dream(first, second, [.. things.Where(it => it.After != it.Before).Select(it => it.Room)]);
    }

    static Picture Paint(Picture land, float shift, IReadOnlyList<Look?> things) => Pen.Draw(pen => pen.Inside(Shape.Box(-Width / 2, -Height / 2, Width, Height, 0), () =>
    {
        pen.At(shift, 0, Land, () => land.Draw(pen.Canvas));
        // OfType skips the null looks, so what is gone or not yet there isn't painted. The text
        // counts y upwards and the canvas downwards, hence the minus.
        foreach (Look thing in things.OfType<Look>())
            pen.At(thing.At.X, -thing.At.Y, thing.Size, () => Wardrobe.Picture(thing.Name).Draw(pen.Canvas), flip: thing.IsTurned);
    }), SkiaSharp.SKRect.Create(-Width / 2, -Height / 2, Width, Height));

    readonly record struct Look(string Name, Vector2 At, float Size, bool IsTurned);

    sealed partial record Thing(Look? Before, Look? After)
    {
        /// <summary>Of what is seen there in either picture. A finger needs some room, and something large is more than its middle.</summary>
        public (Vector2 Middle, Vector2 Size) Room
        {
            get
            {
                const float Least = 90, Most = 220;
                Look seen = Before ?? After!.Value;
                SkiaSharp.SKRect room = Wardrobe.Picture(seen.Name).Bounds;
                Vector2 middle = new(seen.IsTurned ? -room.MidX : room.MidX, -room.MidY), size = new(room.Width, room.Height);
                // The middle of the drawing, mirrored if it is turned, is scaled and added to its
                // spot. Each side is clamped by itself: 50 by 300 becomes 90 by 220.
                return (seen.At + seen.Size * middle, Vector2.Clamp(seen.Size * size, new Vector2(Least), new Vector2(Most)));
            }
        }

        public static Thing Read(string line)
        {
            if (Line().Match(line) is not { Success: true } it)
                throw new FormatException($"\"{line}\" isn't written as \"Sheaf at 20 -100 size 1.2, turned | gone\"");
            float Number(string name) => float.Parse(it.Groups[name].Value, CultureInfo.InvariantCulture);
            var first = new Look(it.Groups["name"].Value, new Vector2(Number("x"), Number("y")), Number("size"), it.Groups["turned"].Success);
            if (!Wardrobe.Draws(first.Name)) throw new FormatException($"There is no drawing \"{first.Name}\"");
            // Without a bar, or with nothing after it, the thing is the same in both pictures. The
            // fixed words are tried before the names of drawings; a name swaps the drawing and
            // keeps spot, size and direction.
            return it.Groups["change"].Value.Trim() switch
            {
                "" => new(first, first),
                "gone" => new(first, null),
                "new" => new(null, first),
                "turned" => new(first, first with { IsTurned = !first.IsTurned }),
                "small" => new(first, first with { Size = first.Size * 0.6f }),
                var other when Wardrobe.Draws(other) => new(first, first with { Name = other }),
                var other => throw new FormatException($"There is no drawing \"{other}\""),
            };
        }

        [GeneratedRegex(@"^(?<name>.+?) at (?<x>-?\d+) (?<y>-?\d+) size (?<size>[\d.]+)(?<turned>, turned)?\s*(\|(?<change>.*))?$")]
        private static partial Regex Line();
    }
}
