namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The open bag of somebody who waits beside the carpets: half of the coins are for him.</summary>
public sealed class Tube : SceneObject
{
    /// <summary>So many coins are seen in a full one, in rows.</summary>
    public const int Room = 20;

    const int InRow = 5;

    const float Waiting = 0.8f;

    static readonly Template flying = new(() => new Prop(Pictures.Coin, scale: 0.6f, order: 10));

    readonly SceneObject[] coins = [.. Enumerable.Range(0, Room).Select(i => Coin(row: i / InRow, i % InRow))];
    readonly SceneObject bag;
    readonly Person? owner;
    int frame;

    public Tube(Place at, Figure? owner = null) : base("Tube", at)
    {
        if (owner is not null) Add(this.owner = new Person(owner, at: (0, 22), scale: 1.12f, also: [Gesture.Cheer], facesLeft: false));
        Add(bag = new SceneObject("Bag") { new Image(Pictures.OpenBag), coins });
    }

    /// <summary>Smaller as long as another one has to be filled first.</summary>
    public bool Waits { set => bag.ScaleTo(new Vector2(value ? Waiting : 1), 0.4f); }

    public bool IsFull => frame == Room;

    /// <summary>A coin flies there, so that everybody sees why it grows fuller.</summary>
    public void Catch(Vector2 from)
    {
        SceneObject coin = flying.Copy(this);
        coin.WorldPosition = from;
        coin.MoveTo(WorldPosition, 0.45f, Ease.InOutQuad).Then(coin.Destroy);
    }

    public void Fill(int count, int of)
    {
        int next = Math.Min(count * Room / of, Room);
        if (next == frame) return;
        frame = next;
        for (int i = 0; i < Room; i++) coins[i].Active = i < frame;
        this.PunchScale(new Vector2(0.12f), 0.3f);
        if (IsFull) owner?.View.Do(Gesture.Cheer);
    }

    static SceneObject Coin(int row, int place) =>
        new Prop(Pictures.CoinInBag, at: ((place - 2) * 24 + (row % 2 == 0 ? -5 : 5), -43 + row * 19 + (place * 7 + row * 3) % 5 * 3), active: false);
}
