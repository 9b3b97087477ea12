namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>All workers lie on the trampoline and hold their one coin up against the evening sun.</summary>
static class LastPicture
{
    const float Cloth = -190;

    static readonly Gesture lies = new(2, 1, (_, _) => Pose.Lie with { Right = new(96, -92) }, Loop: true)
    {
        Mood = Mood.Laugh, Holds = pen => pen.At(32, 0, 0.95f, () => Things.Coin(pen)),
    };

    static readonly Picture evening = Land.Wide(land =>
    {
        land.Sky(Mix(Plum, Denim, 0.4f), Mix(Coral, Rose, 0.4f), Mix(Apricot, Sun, 0.4f), Mix(Sun, Milk, 0.3f));
        land.Sun(640, 400, 120);
        land.Hill(Mix(Plum, Coral, 0.45f), 470, 430, 460, 480, 460, 425, 465);
        land.Hill(Mix(Plum, Cypress, 0.45f), 520, 500, 515, 530, 515, 498, 520);
        land.Put(Growth.Vine, Mix(Plum, Cypress, 0.6f), [.. Enumerable.Range(0, 14).Select(i => (i * 98f, 560f, 1f))]);
        land.Hill(Mix(Plum, Cocoa, 0.4f), 590, 580, 586, 592, 586, 578, 590);
        land.Grain();
    });

    static readonly Figure[] workers = [Cast.EarlyWorker, Cast.NoonWorker with { Head = Head.None }, Cast.HiredMan, Cast.LateWorker];

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(evening), new Prop(Pictures.Frame, at: (0, Cloth), scale: 1.9f), new Prop(Pictures.Cloths.Map[GrapeColor.Purple], at: (-580, Cloth)) { Scale = new Vector2(11.6f, 1.5f) });
        for (int i = 0; i < workers.Length; i++) scene.Add(new SceneObject("Worker", at: (-400 + i * 265, Cloth), scale: 1.25f) { new FigureView(workers[i], lies) });
    }
}
