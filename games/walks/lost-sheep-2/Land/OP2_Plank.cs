/*
 * Lets the shepherd pick up a plank by touch: the game rests, a copy flies to the bridge, and only
 * its landing emits OnPlankCollected, on which OP2_Bridge lays it.
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>A plank that lies about until the shepherd comes. Then it flies into its gap.</summary>
public sealed class OP2_Plank(OP2_GameManager game, Vector2 bridge) : Component, IContactListener
{
    const float Flight = 0.9f, Shown = 1.9f, FromAfar = 3.4f;

    static readonly Template stars = Bursts.Stars(Field.Pixel);

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || !game.IsPlaying) return;
        // This plank is still counted, hence the 1 less: with three found, the message is plank.2.
        int missing = Scenes.FindAll<OP2_Plank>().Count - 1;
        stars.Copy(at: Object.Position);
        Object.Active = false;
        game.Rest(Shown);
        game.Dispatcher.Emit(new OnPlankFalls { Duration = Shown });
        Vector2 way = bridge - Object.Position;
        // Starts at most 3.4 from the bridge: a plank 10 away enters there, one 2 away flies from
        // its own place.
        Vector2 from = bridge - Vector2.Normalize(way) * MathF.Min(way.Length(), FromAfar);
        SceneObject plank = new Prop(Pictures.ShiningPlank, from, Field.Pixel, order: Field.OrderAt(0));
        Scenes.Active.Add(plank);
        plank.JumpTo(bridge, 1.4f, Flight).Then(() =>
        {
            plank.Destroy();
            stars.Copy(at: bridge);
            game.Dispatcher.Emit(new OnPlankCollected { Message = Texts.Get($"plank.{missing}") });
        });
    }
}
