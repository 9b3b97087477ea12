namespace Kelmo.Games.ParesDeAnimais;

/// <summary>The edge of the water: a hollow in the sand waits for each couple, and who has come drinks there, over its mirror image.</summary>
sealed class Shore : SceneObject
{
    /// <summary>Where the feet stand, and how wide the row is.</summary>
    public const float Ground = -260, Width = 1130;

    const float Walk = 1.2f, Behind = 36;

    /// <summary>More couples stand in two rows.</summary>
    const int InOneRow = 4;

    static readonly Template sparkle = Bursts.Stars();

    SceneObject[] hollows = [];
    SceneObject back = null!, front = null!;
    int come;

    public Shore() : base("Shore") { }

    /// <summary>Nobody is there yet, and so many couples are expected.</summary>
    public void Expect(int couples)
    {
        foreach (SceneObject it in Children.ToArray()) it.Destroy();
        come = 0;
        hollows = [.. Enumerable.Range(0, couples).Select(i => new Prop(Pictures.Hollow, at: (((i + 0.5f) / couples - 0.5f) * Width, Ground), scale: MathF.Min(1, 5f / couples), name: "Hollow"))];
        Add(hollows);
        Add([back = new SceneObject("Back"), front = new SceneObject("Front")]);
    }

    /// <summary>Two have found each other and walk down to the next free place.</summary>
    public void Welcome((Animal, Animal) couple, Vector2 from)
    {
        SceneObject hollow = hollows[come++];
        bool inTwoRows = hollows.Length > InOneRow, isBehind = inTwoRows && come % 2 == 0;
        var drinkers = new Drinkers(couple, width: Width / hollows.Length * (inTwoRows ? 1.7f : 1.12f), height: isBehind ? 108 : 146, drinks: !isBehind) { Position = from };
        (isBehind ? back : front).Add(drinkers);
        sparkle.Copy(at: from);
        drinkers.MoveTo(hollow.Position + new Vector2(0, isBehind ? Behind : 0), Walk, Ease.InOutSine).Then(() =>
        {
            hollow.Alpha = 0;
            drinkers.TurnToEachOther();
            if (!isBehind) drinkers.Mirror();
            drinkers.Love();
        });
    }
}
