namespace Kelmo.Games.DaviEGolias;

/// <summary>David, seen over his shoulder, with all that throwing needs.</summary>
static class Thrower
{
    public static readonly Template Stone = new(() =>
    {
        SceneObject stone = new Prop(Pictures.Stone, name: "Stone", scale: 1.3f), standIn = new Prop(Pictures.Jar, name: "Stand-in", active: false);
        SceneObject Burst(string name, Particles particles) => new(name, active: false) { particles };
        SceneObject shards = Burst("Shards", Particles.Burst(9, 330, Pictures.Shards)), water = Burst("Water", Particles.Burst(14, 340, Pictures.Drops)),
            dust = Burst("Dust", new Particles(Pictures.Dust) { First = 4, Speed = 80, Spread = 360, Seconds = 0.45f }),
            flash = new Prop(Pictures.Flash, name: "Flash", active: false) { new PopIn(seconds: 0.2f) };
        var trail = new Line(9, Clear(Milk, 0.6f)) { Soft = true };
        return new SceneObject("Shot")
        {
            new Shot { stone = stone, standIn = standIn, shards = shards, water = water, dust = dust, flash = flash, trail = trail },
            standIn, new SceneObject("Trail") { trail }, flash, stone, shards, water, dust,
        };
    });

    public static SceneObject David(float x, Func<bool> isOnTarget)
    {
        var body = new FigureView(Cast.David, Gesture.Sling) { Also = [Gesture.SlingThrow, Gesture.Cheer] };
        SceneObject stone = new Prop(Pictures.Stone, name: "Stone"), swish = new Prop(Pictures.Swish, at: (0, 26), name: "Swish");
        var cord = new Line(5, Chestnut);
        body.RightHand.Add(new SceneObject("Sling")
        {
            new Sling { body = body, stone = stone, swish = swish, cord = cord, isOnTarget = isOnTarget, swing = Sounds.Effect("sling") },
            swish, new SceneObject("Cord") { cord }, stone,
        });
        return new SceneObject("David", at: Place.Bottom(10, x), scale: 1.62f) { body };
    }

    /// <summary>Shows when to press, until the child has hit something, and again when he doesn't for a while.</summary>
    /// <param name="reminds">Whether the buttons may hop now for who isn't led.</param>
    /// <param name="buttons">Each of them, and when it is to be pressed.</param>
    public static SceneObject Help(Func<bool> reminds, params (SceneObject Button, Func<bool> IsNow)[] buttons)
    {
        bool[] were = new bool[buttons.Length];
        int now = -1, last = buttons.Length - 1;
        SceneObject hand = new("Hand") { new EachFrame(Choose) };
        hand.Add(new PointingHand(default(Vector2)) { PressesWhile = () => now >= 0, Moving = () => [hand.Parent!.ToOwn(buttons[last].Button.WorldPosition) + new Vector2(24, -38)] });
        return new ComesBack(hand, buttons.Select(it => it.Button).Where(_ => reminds()), () => DG1_UIController.instance.score, () => DG1_GameManager.instance.GetGameState());

        // A ring that has been on its jar for a while would be gone before a small finger comes.
        void Choose()
        {
            bool[] are = [.. buttons.Select(it => it.IsNow())];
            now = now >= 0 && !are[now] ? -1 : now >= 0 ? now : Enumerable.Range(0, are.Length).FirstOrDefault(i => are[i] && !were[i], -1);
            if (now >= 0) last = now;
            were = are;
        }
    }

    public static SceneObject FireButton(string reticle, Place at, Aim aim, Key key, Action fire, Func<bool> isNow) =>
        new($"Throw {reticle}", at) { new ThrowButton(aim, fire, isNow) { Key = key, AtOnce = true, Sound = null } };

    /// <summary>A ring, and behind it the pale ones that follow it.</summary>
    public static SceneObject[] Ring(string name, Vector2 at, float size, Component ring, float reach, Aim aim, Func<bool> isNow)
    {
        var view = new AimView(aim, isNow);
        return [.. view.Traces, new(name, at, size) { ring, new CircleCollider(reach), view, new Image(aim.Ring) }];
    }
}
