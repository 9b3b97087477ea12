using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The end of the story in all its colours, and all who were stuck in dance before it.</summary>
static class LastPicture
{
    const float Height = 330, Width = 270, Apart = 255;

    const int Most = 4;

    public static void Build(Scene scene)
    {
        ThemeBook book = ThemeBook.Now;
        int[] scenes = Levels.Scenes(book);
        StillPart[] dancers = [.. scenes.SelectMany((number, level) => Levels.Missing(book.Apart(number), level + 1)).DistinctBy(part => part.Names[0]).Take(Most)];
        scene.Add(
        [
            new Prop(book.Apart(scenes[^1]).Place, scale: 720 / Still.Size.Y),
            .. dancers.Select((part, i) => Dancer(Pictures.Sticker(part.Picture), x: (i - (dancers.Length - 1) / 2f) * Apart - 70, i)),
        ]);
    }

    static SceneObject Dancer(Picture picture, float x, int number)
    {
        float scale = MathF.Min(Height / picture.Size.Y, Width / picture.Size.X);
        return new Prop(picture, at: (x, -340 + picture.Size.Y * scale / 2), scale) { new Sway(7, 1 + number * 0.13f) };
    }
}
