namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>A plank that lies about until the shepherd comes.</summary>
public sealed class OP2_Plank(OP2_GameManager game) : Component, IContactListener
{
    static readonly Template stars = Bursts.Stars(Field.Pixel);

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || !game.IsPlaying) return;
        int missing = Scenes.FindAll<OP2_Plank>().Count() - 1;
        stars.Copy(at: Object.Position);
        Object.Active = false;
        game.Dispatcher.Emit(new OnPlankCollected { Message = Texts.Get($"plank.{missing}") });
    }
}
