public enum GameStates { Initial, Running, Pause, GameOverSuccess, GameOverFail, Wait }

/// <summary>
/// Leads a game through its states: in every frame the operation of the present one is called. What must happen only once
/// sets another state first, mostly <see cref="GameStates.Wait"/>, until a call from elsewhere goes on.
/// </summary>
public abstract class BaseGameManager : Component
{
    public GameStates GameState = GameStates.Initial;

    public void ChangeState(GameStates state) => GameState = state;

    protected virtual void Initial() { }

    protected virtual void Running() { }

    protected virtual void Pause() { }

    protected virtual void GameOverSucess() { }

    protected virtual void GameOverFail() { }

    protected virtual void Wait() { }

    protected override void OnFrame()
    {
        switch (GameState)
        {
            case GameStates.Initial: Initial(); break;
            case GameStates.Running: Running(); break;
            case GameStates.Pause: Pause(); break;
            case GameStates.GameOverSuccess: GameOverSucess(); break;
            case GameStates.GameOverFail: GameOverFail(); break;
            case GameStates.Wait: Wait(); break;
        }
    }
}
