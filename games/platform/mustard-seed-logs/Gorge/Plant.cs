namespace Kelmo.Games.GraoMostarda2;

/// <summary>
/// A mustard plant that shoots up as long as the button is held: as high as the jump would be, and with a pair of leaves for each of
/// its strengths. Its foot is at 0.
/// </summary>
sealed class Plant : SceneObject
{
    const float Grows = 9, Pixel = Gorge.Pixel;

    readonly SceneObject stem = new Prop(Pictures.Stem, scale: Pixel), flower = new Prop(Pictures.Flower, scale: Pixel);
    readonly SceneObject[] leaves = [.. Enumerable.Range(0, 3).Select(_ => new Prop(Pictures.Pair, scale: Pixel))];

    float high;

    /// <param name="power">1, 2 or 3; 0 while nobody holds the button.</param>
    public Plant(Func<int> power, Vector2 at = default, float scale = 1) : base("Plant", at, scale)
    {
        var all = new SceneObject("Grown") { stem, leaves, flower };
        Add(all);
        Add(new EachFrame(() =>
        {
            int now = power();
            high = now == 0 ? 0 : Smooth.Approach(high, Gorge.Step(now), Grows);
            all.Active = now > 0;
            stem.Scale = new Vector2(Pixel, Pixel * high);
            flower.Y = high;
            for (int i = 0; i < leaves.Length; i++) (leaves[i].Active, leaves[i].Y) = (i < now, high * (i + 0.6f) / (now + 0.4f));
        }));
    }
}
