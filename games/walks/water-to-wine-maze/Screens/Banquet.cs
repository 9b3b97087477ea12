/*
 * Lays out a feast table in perspective, seen from its near end. Table yields the objects from
 * back to front: the courtyard, the couple with Jesus, the guests from far to near, then the table
 * and its cups. Guests and cups alike get their place and size from At, so they shrink together
 * with distance. The caller chooses the cup pictures, which lets one layout serve different
 * moments of the story.
 */
namespace Labirinto;

/// <summary>One long table down to the far end of the courtyard, with a cup for each guest.</summary>
static class Banquet
{
    public const int Cups = 12;

    const float Near = -330, Far = -85, NearHalf = 330, FarHalf = 120;

    public static void Build(Scene scene) => scene.Add([.. Table(Enumerable.Repeat(Pictures.WineCup, Cups))]);

    /// <summary>Cups stand in pairs, from the near end on.</summary>
    public static IEnumerable<SceneObject> Table(IEnumerable<Picture> cups)
    {
        yield return new Prop(Pictures.Yard);
        yield return new Person(Cast.Bride, at: (-95, Far + 4), scale: 0.82f);
        yield return new Person(Cast.Groom, at: (95, Far + 4), scale: 0.82f);
        yield return new Person(Cast.Jesus, at: (0, Far + 4), scale: 0.9f, Gesture.Welcome, facesLeft: false);
        Figure[] left = [Cast.Mary, Cast.Peter, Cast.FeastGuests[1], Cast.FeastGuests[0]], right = [Cast.John, Cast.FeastGuests[2], Cast.MasterOfTheFeast];
        for (int i = 0; i < left.Length; i++)
        {
            yield return Guest(left[i], 0.78f - i * 0.25f, -1);
            if (i < right.Length) yield return Guest(right[i], 0.78f - i * 0.25f, 1);
        }
        yield return new Prop(Pictures.LongTable);
        int number = 0;
        foreach (Picture cup in cups)
        {
            // The integer division gives cups 0 and 1 the same depth, while the remainder puts
            // even ones left and odd ones right. Twelve cups reach 0.08 + 5 * 0.165 = 0.905; a
            // seventh pair would land at 1.07, beyond the far end.
            var (half, y, size) = At(0.08f + number / 2 * 0.165f);
            yield return new Prop(cup, at: ((number % 2 * 2 - 1) * half * 0.72f, y), scale: size, name: "Cup");
            number++;
        }
    }

    /// <param name="along">0 at the near end, 1 at the far one.</param>
    public static (float Half, float Y, float Size) At(float along)
    {
        // Packs distances closer towards the far end: 0 and 1 stay as they are, but halfway along
        // gives 1 - 0.1375 - 0.225, about 0.64 of the way up.
        float there = 1 - (1 - along) * (1 - along) * 0.55f - (1 - along) * 0.45f;
        return (float.Lerp(NearHalf, FarHalf, there), float.Lerp(Near, Far, there), float.Lerp(1.35f, 0.55f, there));
    }

    static Person Guest(Figure who, float along, int side)
    {
        var (half, y, size) = At(along);
        return new Person(who, at: (side * (half + 62 * size), y - 10), scale: size * 1.02f, Gesture.Glad);
    }
}
