namespace EnemyScripts;

/// <summary>Goes to and fro, and after Kiro when he sees him.</summary>
public abstract class EnemyMovement : EnemyBase
{
    double patrolTimeStamp, patrolIdleTimeStamp, changeTravelTimestamp;

    public override void ResetEnemy()
    {
        base.ResetEnemy();
        if (myAttributes.hasMovement) IdlePatrol();
    }

    protected override void FlipEnemy()
    {
        isFlipped = !isFlipped;
        sightDirection = -sightDirection;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (myAttributes.hasMovement) IdlePatrol();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!CanAct) return;
        if (currentState is AiState.Chasing or AiState.Attacking) FacePlayer();
        else if (myAttributes.hasMovement) Patrol();
    }

    protected override void OnPhysicsStep()
    {
        if (CanAct && myAttributes.hasMovement && currentState is AiState.Patrolling or AiState.Chasing)
            myRigidbody.Velocity = new Vector2(sightDirection * myAttributes.movementSpeed * Clock.PhysicsSeconds, myRigidbody.Velocity.Y);
    }

    void IdlePatrol()
    {
        currentState = AiState.Idle;
        myRigidbody.Velocity = default;
        patrolIdleTimeStamp = Time.Now + Chance.Between(myAttributes.minPatrolIdleDuration, myAttributes.maxPatrolIdleDuration);
    }

    void Patrol()
    {
        if (currentState == AiState.Patrolling && Time.Now >= patrolTimeStamp) IdlePatrol();
        else if (currentState == AiState.Idle && Time.Now >= patrolIdleTimeStamp)
        {
            currentState = AiState.Patrolling;
            patrolTimeStamp = Time.Now + Chance.Between(myAttributes.minPatrolDuration, myAttributes.maxPatrolDuration);
        }
        float way = Object.X - spawnPosition.X;
        bool isWithin = way < myAttributes.maxTravelDistance && way > myAttributes.minTravelDistance;
        if (currentState != AiState.Patrolling || Time.Now < changeTravelTimestamp || isWithin) return;
        changeTravelTimestamp = Time.Now + myAttributes.directionChangeCooldown;
        FlipEnemy();
    }

    void FacePlayer()
    {
        float to = player.Object.X - Object.X;
        if ((to > 0 && !isFlipped) || (to < 0 && isFlipped)) FlipEnemy();
    }
}
