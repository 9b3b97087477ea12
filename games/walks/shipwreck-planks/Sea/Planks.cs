namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>All planks on the water, each letter in its own colour.</summary>
static class Planks
{
    static readonly (string Letter, float X, float Y, Wreck.Lies Lies)[] all = [.. Wreck.Way, .. Wreck.Aside];

    /// <summary>So much longer and wider they leave no gaps.</summary>
    static readonly Vector2 joined = new(1.42f, 1.25f);

    public static SceneObject Float()
    {
        var wood = new SceneObject("Planks");
        wood.Add(all.Select((it, i) => new SceneObject($"Plank {i}", at: Wreck.At(it.X, it.Y))
        {
            new NP2_TabuaBehaviour
            {
                myLetter = it.Letter, Size = Wreck.SizeOf(it.Lies) * Wreck.Unit, imHorizontal = it.Lies != Wreck.Lies.Upright, invertValues = IsBlocked(i),
            },
            new Prop(Pictures.Plank(it.Lies, Array.IndexOf(Wreck.Letters, it.Letter)), name: "Wood"),
        }));
        if (LocalizationManager.Instance.CurrentLanguage == LocalizationLanguage.Spanish)
            wood.Add(new Prop(Pictures.Accent, at: Wreck.At(20.9f, 7.9f), name: "Accent"));
        return wood;
    }

    /// <summary>What belongs to no letter sinks, and the planks of each letter drift together until the name can be read.</summary>
    /// <param name="each">Seconds from one letter to the next.</param>
    public static void Spell(SceneObject wood, float each)
    {
        foreach (var (plank, it) in wood.Children.Zip(all))
        {
            float wait = each * (Array.IndexOf(Wreck.Letters, it.Letter) + 2);          // the view rises first
            if (it.Lies is Wreck.Lies.Hatch or Wreck.Lies.Deck) plank.FadeTo(0, each);
            else plank.ScaleTo(it.Lies == Wreck.Lies.Flat ? joined : new Vector2(joined.Y, joined.X), each, Ease.OutBack).After(wait);
        }
    }

    /// <summary>Something floats above it, or to its right.</summary>
    static bool IsBlocked(int plank)
    {
        const float Aside = 1.5f, Room = 0.1f;
        var (_, x, y, lies) = all[plank];
        Vector2 size = Wreck.SizeOf(lies);
        Area goal = lies == Wreck.Lies.Upright ? Area.Of(new(Room, size.Y), new(x + Aside, y)) : Area.Of(new(size.X, Room), new(x, y + Aside));
        return goal.Most.X > Wreck.Shore || all.Where((_, i) => i != plank).Any(other =>
        {
            Vector2 apart = Vector2.Abs(new Vector2(other.X, other.Y) - goal.Middle), room = (Wreck.SizeOf(other.Lies) + goal.Size) / 2 + new Vector2(Room);
            return apart.X < room.X && apart.Y < room.Y;
        });
    }
}
