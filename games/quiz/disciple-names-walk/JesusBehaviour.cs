/*
 * Builds the walking figure with a row of empty places behind it, one for each entry of
 * Disciples.All. AddDiscipulo moves a friend into the next free place and keeps his PaperMovment
 * among the followers. The places are children of this object, so only the leader's own walking
 * carries the row along, while StopMovment and DoMovment switch the hop of everybody in it.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Jesus, and behind him a row that grows with each friend.</summary>
sealed class JesusBehaviour : SceneObject
{
    const float Apart = 80, Beside = 96, RunsAt = 380;

    readonly PaperMovment m_paperMovment;
    readonly List<SceneObject> m_possibleSpawns = [];
    readonly List<PaperMovment> followers = [];

    public JesusBehaviour(Vector2 at) : base("Jesus", at, tag: "Jesus")
    {
        // Only the look hops. The places hang on the figure itself, so his hop doesn't shake the
        // row.
        var look = new SceneObject("Look", scale: GameScene.Size * 1.04f);
        var view = new FigureView(Cast.Jesus) { Also = [Gesture.Walk] };
        look.Add(view);
        look.Add(new Strides(view));
        for (int i = 0; i < Disciples.All.Count; i++)
        {
            // The places lie at -96, -176, -256 and so on, in turn 38 up and 26 down, the lower
            // ones drawn in front.
            m_possibleSpawns.Add(new SceneObject("Place", at: (-Beside - i * Apart, i % 2 == 0 ? 38 : -26), order: i % 2));
            Add(m_possibleSpawns[i]);
        }
        Add(look);
        Add(new BoxCollider(new Vector2(120, 200), new Vector2(0, 100)));
        Add(m_paperMovment = new PaperMovment(look));
        Add(new SoundWhile(Sounds.Effect("step"), () => m_paperMovment.IsWalking) { Volume = 0.3f });
    }

    public int m_discipulosAdded { get; private set; }

    public bool IsWalking => m_paperMovment.IsWalking;

    public void ResetJesusPosY()
    {
        // Only the hop ends here; IsWalking stays as it was.
        m_paperMovment.DisablePaperMovment();
        Y = Shore.Ground;
    }

    /// <summary>He runs along behind the others to the end of the row, and then walks in his own way.</summary>
    public void AddDiscipulo(DiscipuloBehaviour friend)
    {
        // The count is the index of the next free place, so there can't be more calls than places.
        SceneObject place = m_possibleSpawns[m_discipulosAdded++], it = friend.Object;
        // Worked out before he changes parents, so that he starts running from where he was seen.
        Vector2 from = place.ToOwn(it.WorldPosition);
        place.Add(it);
        it.Position = from;
        // At 380 units a second 760 units take 2 seconds; below 266 units the run still lasts 0.7.
        it.SlideTo(Vector2.Zero, MathF.Max(0.7f, from.Length() / RunsAt), Ease.Linear);
        followers.Add(friend.Movment);
        friend.Free();
    }

    public void StopMovment()
    {
        m_paperMovment.DisableMovment();
        foreach (PaperMovment one in followers.Append(m_paperMovment)) one.DisablePaperMovment();
    }

    public void DoMovment()
    {
        m_paperMovment.EnableMovment();
        foreach (PaperMovment one in followers.Append(m_paperMovment)) one.EnablePaperMovment();
    }
}
