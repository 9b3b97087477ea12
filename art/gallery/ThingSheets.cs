using System.Reflection;

namespace Art.Gallery;

/// <summary>All things, found by themselves: what is drawn in any colour shows one of these.</summary>
static class ThingSheets
{
    static readonly SKColor[] colours = [Coral, Lake, Sun, Meadow, Plum];

    static readonly Sheet things = new("things", 150, 150, columns: 10);

    /// <summary>Some of the pages to colour; every drawing is one.</summary>
    static readonly Sheet colouring = new("colouring")
    {
        { "Ark", new ColouringPage(Things.Ark).Picture },
        { "Well", new ColouringPage(Things.Well).Picture },
        { "Rainbow", new ColouringPage(Things.Rainbow).Picture },
        { "Lion", new ColouringPage(pen => Animals.Lion.Draw(pen)).Picture },
        { "Butterfly", new ColouringPage(pen => Animals.Butterfly.Draw(pen)).Picture },
        { "Whale", new ColouringPage(pen => Animals.Whale.Draw(pen)).Picture },
    };

    static ThingSheets()
    {
        int next = 0;
        foreach (MethodInfo thing in typeof(Things).GetMethods(BindingFlags.Static | BindingFlags.Public))
            switch (thing.GetParameters().Select(parameter => parameter.ParameterType).ToArray())
            {
                case [var pen] when pen == typeof(Pen): things.Add(thing.Name, thing.CreateDelegate<Action<Pen>>()); break;
                case [_, var colour] when colour == typeof(SKColor):
                    var draw = thing.CreateDelegate<Action<Pen, SKColor>>();
                    SKColor shown = colours[next++ % colours.Length];
                    things.Add(thing.Name, pen => draw(pen, shown));
                    break;
            }
        things.Add("Climbing vine", pen => Things.ClimbingVine(pen));
        things.Add("Letter coin", pen => Things.LetterCoin(pen, "A"));
        things.Add("LetterStone", pen => Things.LetterStone(pen, "A"));
        things.Add("LetterClay", pen => Things.LetterClay(pen, "R"));
        things.Add("without the letter", pen => Things.LetterClay(pen, "É", shown: false));
        things.Add("LetterFish", pen => Things.LetterFish(pen, "M", Apricot));
        things.Add("LetterCloth", pen => Things.LetterCloth(pen, "Ñ", Lake));
        things.Add("LetterCrate", pen => Things.LetterCrate(pen, "G"));
        for (int number = 1; number <= 6; number++)
        {
            int shown = number;
            things.Add("Die", pen => Things.Die(pen, shown));
        }
        foreach (var (sides, water) in new[] { (Sides.Left | Sides.Right, 0f), (Sides.Left | Sides.Up, 0.6f), (Sides.Left | Sides.Up | Sides.Right, 1f), ((Sides)15, 1f) })
            things.Add($"Pipe, {sides}".Replace("15", "all sides"), pen => Things.Pipe(pen, sides, water == 0 ? Linen : Apricot, water));
    }
}
