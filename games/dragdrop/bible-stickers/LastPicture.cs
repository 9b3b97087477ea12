using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The end of the story in all its colours, and all who were stuck in dance before it.</summary>
static class LastPicture
{
    const float Height = 330, Width = 240, Apart = 245;

    const int Most = 4;

    public static void Build(Scene scene)
    {
        // Of somebody who was stuck in twice the later one: at the end of a story people are up again.
        Picture[] dancers = [.. Enumerable.Range(1, Levels.Count).Reverse().SelectMany(level => Sheet.Of(level).Missing).DistinctBy(piece => piece.Names[0]).Take(Most).Select(piece => piece.Sticker!)];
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
}
