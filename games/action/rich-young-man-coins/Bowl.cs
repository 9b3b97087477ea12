namespace Kelmo.Games.OJovemRico;

/// <summary>The coins that are left, each to be seen, in a bowl close in front.</summary>
public sealed class Bowl : Component
{
    const float Every = 0.07f, FallsFrom = 90, Falls = 0.2f;

    /// <summary>Coins beside each other, from the bottom up.</summary>
    static readonly int[] rows = [9, 8, 7, 6, 5];

    readonly AudioClip clink = Sounds.Effect("tick");
    readonly List<SceneObject> coins = [];
    int shown, goal;
    float next;

    /// <summary>With the hands that hold it.</summary>
    public static SceneObject Make(Bowl bowl, Place at) => new("Bowl", at, order: 900)
    {
        new Prop(Pictures.BowlInside), new SceneObject("Coins") { bowl }, new Prop(Pictures.BowlFront),
    };

    /// <summary>With a few coins, where nothing is played.</summary>
    public static SceneObject Picture(Place at, float scale = 1) => new("Bowl", at, scale)
    {
        new Prop(Pictures.BowlInside),
        new[] { (-52, 12), (52, 12), (0, 26) }.Select(it => new Prop(Pictures.Coin, at: it, scale: 1.1f)),
        new Prop(Pictures.BowlFront),
    };

    /// <summary>They fall into it one after the other, before anybody comes.</summary>
    public void Refill(int count)
    {
        while (shown > 0) coins[--shown].Active = false;
        goal = count;
    }

    public void TakeOne()
    {
        goal--;
        if (shown > goal) coins[--shown].Active = false;
        Object.Parent!.PunchScale(new Vector2(0.05f, -0.05f), 0.2f);
    }

    protected override void OnCreated()
    {
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++)
                coins.Add(new Prop(Pictures.Coin, at: ((i - (rows[row] - 1) / 2f) * 31, row * 17 - 12), active: false)
                {
                    Angle = (i * 37 + row * 61) % 50 - 25,
                });
        Object.Add(coins);
    }

    protected override void OnFrame()
    {
        if (shown >= goal || (next -= Time.Delta) > 0) return;
        next = Every;
        SceneObject coin = coins[shown++];
        coin.Active = true;
        Vector2 place = coin.WorldPosition;
        coin.WorldPosition = place + new Vector2(0, FallsFrom);
        coin.MoveTo(place, Falls, Ease.InQuad).Then(() => clink.Play(0.3f));
    }
}
