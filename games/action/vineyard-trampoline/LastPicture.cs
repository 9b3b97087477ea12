namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>All workers lie on the trampoline and hold their one coin up against the full moon.</summary>
static class LastPicture
{
    const float Cloth = -190;

    static readonly Gesture lies = new(2, 1, (_, _) => Pose.Lie with { Right = new(96, -92) }, Loop: true)
    {
        Mood = Mood.Laugh, Holds = pen => pen.At(32, 0, 0.95f, () => Things.Coin(pen)),
    };

    static readonly Picture night = Land.Wide(land =>
    {
        land.Sky(Mix(Night, Denim, 0.3f), Mix(Denim, Lake, 0.5f), Mix(Lake, Mint, 0.5f));
        land.Stars(50, 300);
        land.Sun(640, 330, 120);                                      // the full moon, as yellow as a coin
        land.Hill(Mix(Denim, Lake, 0.45f), 470, 430, 460, 480, 460, 425, 465);
        land.Hill(Mix(Denim, Cypress, 0.45f), 520, 500, 515, 530, 515, 498, 520);
        land.Put(Growth.Vine, Mix(Denim, Cypress, 0.7f), [.. Enumerable.Range(0, 14).Select(i => (i * 98f, 560f, 1f))]);
        land.Hill(Mix(Night, Cypress, 0.5f), 590, 580, 586, 592, 586, 578, 590);
        land.Grain();
    });

    static readonly Figure[] workers = [Cast.EarlyWorker, Cast.NoonWorker with { Head = Head.None }, Cast.HiredMan, Cast.LateWorker];

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(night), new Prop(Pictures.Frame, at: (0, Cloth), scale: 1.9f), new Prop(Pictures.Cloths.Map[GrapeColor.Purple], at: (-580, Cloth)) { Scale = new Vector2(11.6f, 1.5f) });
        for (int i = 0; i < workers.Length; i++) scene.Add(new SceneObject("Worker", at: (-400 + i * 265, Cloth), scale: 1.25f) { new FigureView(workers[i], lies) });
    }
}
