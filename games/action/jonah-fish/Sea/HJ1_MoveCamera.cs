namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>The ship sails on, and the view with it.</summary>
sealed class HJ1_MoveCamera : Component
{
    const float Speed = 2.4f * Sea.Unit;

    protected override void OnFrame() => Camera.Position += new Vector2(Speed * Time.Delta, 0);
}
