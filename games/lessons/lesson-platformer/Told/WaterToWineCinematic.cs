namespace Cinematics;

/// <summary>"wine": the water in six stone jars becomes wine.</summary>
sealed class WaterToWineCinematic : CinematicBase
{
    const float Mouth = 118;

    static readonly Picture waterSprite = Jar(Sky), wineSprite = Jar(Pomegranate);

    static readonly AudioClip soundEffect = Sounds.Effect("harp-up");

    static readonly Template wineEffects = Bursts.Stars(LevelGround.Pixel);

    readonly SceneObject[] jars;

    public WaterToWineCinematic(Stage stage) : base(stage) =>
        jars = [.. Enumerable.Range(0, 6).Select(i => stage.Thing(waterSprite, stage.At('1', 2.2f + i * 1.15f, i % 2 * 0.25f), 1.15f, Stage.Ashore - i % 2))];

    protected override IEnumerator<Wait> Tell()
    {
        ShowPaper(false);
        Stage.Gaze.Follow(jars[2]);
        yield return Wait.Seconds(0.3f);
        yield return Flash(() =>
        {
            foreach (SceneObject it in jars) it.Get<Image>().Picture = wineSprite;
        });
        soundEffect.Play();
        foreach (SceneObject it in jars)
        {
            it.PunchScale(it.Scale * 0.12f, 0.5f);
            wineEffects.Copy(at: it.WorldPosition + new Vector2(0, 1.9f));
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(1.2f);
        Stage.Gaze.Follow(null);
        ShowPaper(true);
    }

    /// <summary>Full to the brim; one looks into it a little from above.</summary>
    static Picture Jar(SKColor full) => Pen.Draw(pen =>
    {
        Things.StoneJar(pen);
        pen.Fill(Shape.Oval(0, -Mouth, 38, 16), Linen, 4);
        pen.Fill(Shape.Oval(0, -Mouth, 29, 10), full, 0);
        pen.Mark(Shape.Oval(-9, -Mouth - 3, 9, 2.5f), Clear(Milk, 0.7f));
    });
}
