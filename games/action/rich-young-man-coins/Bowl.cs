namespace Kelmo.Games.OJovemRico;

/// <summary>The coins that are left, each to be seen, in a bowl close in front. They fall back into it one after the other.</summary>
public sealed class Bowl : Component
{
    const float Every = 0.07f;

    /// <summary>Coins beside each other, from the bottom up.</summary>
    static readonly int[] rows = [9, 8, 7, 6, 5];

    readonly List<SceneObject> coins = [];
    int shown;
    float next;

    public int Coins { get; set; }

    /// <summary>With the hands that hold it.</summary>
    public static SceneObject Make(Bowl bowl, Place at) => new("Bowl", at, order: 900)
    {
        new Prop(Pictures.BowlInside), new SceneObject("Coins") { bowl }, new Prop(Pictures.BowlFront),
    };

    protected override void OnCreated()
    {
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++)
            {
                var coin = new Prop(Pictures.Coin, at: ((i - (rows[row] - 1) / 2f) * 31, row * 17 - 12), active: false) { Angle = (i * 37 + row * 61) % 50 - 25 };
                coins.Add(coin);
                Object.Add(coin);
            }
    }

    protected override void OnFrame()
    {
        if (Coins < shown) Object.Parent!.PunchScale(new Vector2(0.05f, -0.05f), 0.2f);
        while (shown > Coins) coins[--shown].Active = false;
        if (shown == Coins || (next -= Time.Delta) > 0) return;
        next = Every;
        SceneObject coin = coins[shown++];
        coin.Active = true;
        Vector2 place = coin.Position;
        coin.Position = place + new Vector2(0, 90);
        coin.MoveTo(coin.Parent!.ToWorld(place), 0.2f, Ease.InQuad);
    }
}
