using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>
/// Whoever the friends bump into hops up and lets them pass: it can't hurt again before they have gone on. They stop
/// short and hop as well.
/// </summary>
sealed class Startled : Component, IContactListener
{
    const float Room = 3, FriendsHop = 9;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<JCP_PlayerMovement>() is not JCP_PlayerMovement friends) return;
        friends.Throw(new Vector2(0, FriendsHop));
        Run(LetPass(friends.Object));
    }

    IEnumerator<Wait> LetPass(SceneObject friends)
    {
        var body = Object.Find<Collider>()!;
        body.Enabled = false;
        SceneObject look = Object.Children[0];
        look.PunchScale(new Vector2(0.35f) * look.Scale, 0.4f);
        yield return Wait.Seconds(1);
        yield return Wait.Until(() => MathF.Abs(friends.WorldPosition.X - Object.WorldPosition.X) > Room);
        body.Enabled = true;
    }
}
