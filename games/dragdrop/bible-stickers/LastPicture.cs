using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The end of the story in all its colours, and all who were stuck in dance before it.</summary>
static class LastPicture
{
    const float Height = 330, Width = 240, Apart = 245;

    const int Most = 4;

    /// <summary>Nobody comes twice, and nobody is asleep or angry. Who is sad comes only where the story ends quietly.</summary>
    internal static IReadOnlyList<Piece> Dancers
    {
        get
        {
            var dancers = new List<Piece>();
            foreach (Sheet sheet in Enumerable.Range(1, Levels.Count).Reverse().Select(Sheet.Of))
                foreach (Piece piece in sheet.Missing)
                    if (!Lies(piece) && !IsUnhappy(piece, sheet.Scene) && !dancers.Exists(it => IsSame(it, piece))) dancers.Add(piece);
            return [.. dancers.Take(Most)];
        }
    }

    public static void Build(Scene scene)
    {
        CongratulationsController.IsQuiet = ThemeBook.Now.Film.IsQuiet;
        Picture[] dancers = [.. Dancers.Select(piece => piece.Sticker!)];
        scene.Add(
        [
            new Prop(Sheet.Of(Levels.Count).Place, scale: 720 / Still.Size.Y),
            .. dancers.Select((sticker, i) => Dancer(sticker, x: (i - (dancers.Length - 1) / 2f) * Apart - 95, i)),
        ]);
    }

    static SceneObject Dancer(Picture picture, float x, int number)
    {
        float scale = MathF.Min(Height / picture.Size.Y, Width / picture.Size.X);
        return new Prop(picture, at: (x, -340 + picture.Size.Y * scale / 2), scale) { new Sway(7, 1 + number * 0.13f) };
    }

    static bool Lies(Piece piece) =>
        piece.Part.Picture.Size is var size && size.X > size.Y
        && Wardrobe.Knows(piece.Names[0]) && Wardrobe.Role(piece.Names[0], 0) is Art.Figure;

    /// <summary>The sticker shows somebody as the scene has left him.</summary>
    static bool IsUnhappy(Piece piece, FilmScene scene) => piece.Names.Any(name =>
    {
        IEnumerable<Act> acts = scene.Moments.SelectMany(moment => moment.Parts).Where(part => part.Name == name).SelectMany(part => part.Acts);
        Mood? own = Wardrobe.Knows(name) ? (Wardrobe.Role(name, 0) as Art.Figure)?.Mood : null;
        Mood? last = acts.SelectMany(act => act.Shows).LastOrDefault()?.Mood ?? own;
        return last == Mood.Angry || (last == Mood.Sad && !ThemeBook.Now.Film.IsQuiet);
    });

    /// <summary>Also "Samson" and "Samson shorn".</summary>
    static bool IsSame(Piece one, Piece other)
    {
        string name = Wardrobe.Plain(one.Names[0]), also = Wardrobe.Plain(other.Names[0]);
        return name.StartsWith(also, StringComparison.Ordinal) || also.StartsWith(name, StringComparison.Ordinal);
    }
}
